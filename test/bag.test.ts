import { afterAll, beforeAll, expect, test } from 'vitest';
import { openGame, type Game, type Player } from './play.ts';

let game: Game;
beforeAll(async () => void (game = await openGame()));
afterAll(() => game.close());

/** The entry of a list that shows a text. */
const entry = (player: Player, view: string, text: string) => player.page.locator(`[data-view=${view}]`, { has: player.page.getByText(text, { exact: true }) }).first();

test('boxes are opened, gear is looked at and thrown away', async () => {
  const player = await game.enter('甘宁');
  await player.show('PropWnd');
  const count = (name: string): Promise<string> => entry(player, 'PropListItem', name).locator('.count').innerText();
  expect(await count('红礼盒')).toBe('20');
  await entry(player, 'PropListItem', '红礼盒').click();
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
  expect(player.errors).toEqual([]);
});
