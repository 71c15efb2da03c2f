import { expect, test } from 'vitest';
import { generalsOf } from '../server/lords/estate.ts';
import { game } from './game.ts';
import type { Player } from './play.ts';

/** The entry of a list that shows a text. */
const entry = (player: Player, view: string, text: string) => player.page.locator(`[data-view=${view}]`, { has: player.page.getByText(text, { exact: true }) }).first();

test('boxes are opened, gear is looked at and thrown away', async () => {
  const player = await game.enter('甘宁');
  await player.show('PropWnd');
  const count = (name: string): Promise<string> => entry(player, 'PropListItem', name).locator('.count').innerText();
  expect(await count('红礼盒')).toBe('20');
  // A key that is held opens its window, and not the box as well.
  const { keyboard } = player.page;
  await keyboard.press('Tab');
  await entry(player, 'PropListItem', '红礼盒').focus();
  await keyboard.down('Space');
  await player.page.locator('[data-view=PropOpenWnd] .main:focus').waitFor();
  await keyboard.down('Space');
  await keyboard.up('Space');
  await player.tap('PropOpenWnd._btnOperate1');
  await expect.poll(() => count('红礼盒')).toBe('19');
  // Ten go with one request, and the window goes with its use.
  await entry(player, 'PropListItem', '红礼盒').click();
  await player.tap('PropOpenWnd._btnOperate2');
  await expect.poll(() => count('红礼盒')).toBe('9');
  expect(await player.page.locator('.place.on').count()).toBe(0);

  await entry(player, 'PropListTitle', '武将装备').click();
  const held = Number.parseInt(await player.text('PropWnd.lblPack'));
  await player.find('PropWnd._shelf').evaluate((shelf) => (shelf.scrollTop = 1e6));
  await entry(player, 'PropListItem', '麻履').click();
  await player.tap('PropEquipOperate._btnDiscard');
  await player.tap('Alert._btnYes');
  await expect.poll(() => player.text('PropWnd.lblPack')).toBe(`${held - 1}/1000`);
  await expect.poll(() => player.find('PropEquipOperate').count()).toBe(0);

  // Escape leads back from the thing to the bag, and the button in their common corner out of both.
  const open = (): Promise<number[]> => Promise.all(['PropOpenWnd', 'PropWnd'].map((view) => player.find(view).count()));
  await player.page.locator('[data-view=PropListItem]').first().click();
  await player.page.keyboard.press('Escape');
  await expect.poll(open).toEqual([0, 1]);
  await player.page.locator('[data-view=PropListItem]').first().click();
  await player.page.locator('[data-view="PropOpenWnd"] .close').click();
  await expect.poll(open).toEqual([0, 0]);
  expect(player.errors).toEqual([]);
});

test('a weapon is put on, opened with a drill and set with a gem', async () => {
  await game.prepare('凌统');
  for (const general of generalsOf(game.lord('凌统'))) Object.assign(general, { nAwakenLevel: 10, nLevel: 100 });
  const player = await game.enter('凌统');
  const genId = await player.page.evaluate((): number => (window as any).classOf('GeneralArrModel').arrGenerals[0].nId);
  // In the second place, which awakening opens.
  const second = (): Promise<{ id: number; holes: number; stone: number } | undefined> => player.page.evaluate((general) => {
    const pieces = Object.values((window as any).classOf('EquipmentDictModel').dictEquipment) as any[];
    const piece = pieces.find(({ nKind, nTieGen, nPos }) => nKind === 1 && nTieGen === general && nPos === 1);
    return piece && { id: piece.nId, holes: piece.nHoleNum, stone: piece.nStoreArr[0] };
  }, genId);
  await player.page.evaluate((general) => {
    const { classOf, ask } = window as any;
    const take = (equipId: number): void => ask('NET_COMM_EQUIPMENTTIEUP', { genId: general, pos: 1, equipId });
    classOf('WndUtils').openByEvent('open_prop', classOf('PropWinType').EquipSelect_Wnd, { kind: 1, genId: general, take });
  }, genId);
  await player.page.locator('[data-view=TrayItem]').first().click();
  await player.tap('GeneralEquipInfoWnd.btnOk');
  await expect.poll(second).toMatchObject({ holes: 0 });
  await expect.poll(() => player.find('EquipSelectWnd').count()).toBe(0);

  const requests = { commandHoleEvent: 'NET_COMM_EQUIP_HOLE', commandTakeonEvent: 'NET_COMM_EQUIP_TAKE_STONE', commandTakeoffEvent: 'NET_COMM_EQUIP_TAKEOFF_STONE' };
  await player.show('EquipInlayWnd', { ...requests, equipId: (await second())!.id, equipKind: 1, isHorse: false });
  await player.tap('EquipInlayWnd._equip1');
  await player.tap('Alert._btnYes');
  await expect.poll(second).toMatchObject({ holes: 1, stone: -1 });
  await player.tap('EquipInlayWnd._equip1');
  await player.page.locator('[data-view=TrayItem]').first().click();
  await player.tap('Alert._btnYes');
  await player.sees('1级武力宝石');
  expect([(await second())!.stone > 0, player.errors]).toEqual([true, []]);
});
