import { expect, test } from 'vitest';
import { bag, give } from '../server/lords/estate.ts';
import { game } from './game';
import type { Player } from './play';

const gone = (player: Player, what: string): Promise<void> => player.find(what).waitFor({ state: 'detached' });

test('on a phone that is held upright lists scroll and sliders follow the finger', async () => {
  const player = await game.enterRich('祝融', 'upright');
  // Whoever has typed a place and drags the map instead reads where he is.
  const across = player.find('OperatorRightView.txtXPos');
  await across.click();
  await player.strike(['9', '确定']);
  await player.page.evaluate(() => (window as any).classOf('GEventDispatcher').instance.dispatchEvent('NET_COMM_MAPMOVE_REPLAY', { arrayCell: [] }));
  expect(await across.inputValue()).toBe('9');
  await player.drag(player.find('WorldmapScene'), 150, 0);
  await expect.poll(() => across.inputValue()).not.toBe('9');

  await player.show('ShopWnd');
  const shelf = player.page.locator('[data-view="ShopWnd"] .scroll').first();
  await shelf.waitFor();
  await player.drag(shelf, 0, -120);
  await expect.poll(() => shelf.evaluate((list) => list.scrollTop)).toBeGreaterThan(40);
  await player.drag(shelf, 0, 120);
  await expect.poll(() => shelf.evaluate((list) => list.scrollTop)).toBe(0);
  await player.page.goBack();
  await gone(player, 'ShopWnd');
  // The next page begins at its top.
  await player.show('RankWnd');
  await expect.poll(() => player.text('RankWnd.lblPage')).toMatch(/^1\//);
  const board = player.page.locator('[data-view="RankWnd"] .scroll').first();
  await player.drag(board, 0, -120);
  await expect.poll(() => board.evaluate((list) => list.scrollTop)).toBeGreaterThan(40);
  await player.tap('RankWnd.btnPageDown');
  await expect.poll(() => player.text('RankWnd.lblPage')).toMatch(/^2\//);
  expect(await board.evaluate((list) => list.scrollTop)).toBe(0);
  // Whoever is looked for stands in sight, though he is the last of his page.
  await player.type('RankWnd.txtName', '刘季玉');
  await player.tap('RankWnd.btnName');
  await expect.poll(() => board.evaluate((list) => list.scrollTop)).toBeGreaterThan(40);
  expect(await board.locator('.on').innerText()).toContain('刘季玉');
  await player.page.goBack();

  await player.show('UserSettingWnd');
  const volume = player.find('UserSettingWnd._sliderVol');
  await player.drag(volume, 300, 0);
  await expect.poll(() => volume.inputValue()).toBe('10');
  await player.drag(volume, -300, 0);
  await expect.poll(() => volume.inputValue()).toBe('0');
  expect(player.errors).toEqual([]);
});

test('a phone’s Back closes what lies on top, leads a scene back, and asks before it leaves the game', async () => {
  const player = await game.enterRich('孟获', 'upright');
  const { page } = player;
  await player.tap('OperatorBottomView.btnNeizheng');
  await player.sees('BuildScene');
  await player.show('ShopWnd');
  await player.sees('ShopWnd');
  await page.goBack();
  await gone(player, 'ShopWnd');
  await player.sees('BuildScene');
  await page.goBack();
  await gone(player, 'BuildScene');
  await player.sees('WorldmapScene');
  await page.goBack();
  await player.sees('确定要离开游戏吗');
  await player.tap('Alert._btnNo');
  await player.sees('WorldmapScene');
  // A page that is loaded anew has the entries of the former one.
  await page.reload();
  await player.tap('LoginInitWnd.btnStart');
  await player.sees('LoginWnd');
  expect(player.errors).toEqual([]);
});

test('a finger that slips does once what costs something, and leaves the button alive', async () => {
  await game.prepare('沙摩柯');
  const lord = game.lord('沙摩柯');
  give(lord, 301, 12);
  const held = (): number[] => [301, 302].map((stone) => bag(lord).get(stone) ?? 0);
  const [small, large] = held();
  const player = await game.enter('沙摩柯', 'upright');
  await player.tap('WelcomeWnd._btnAdopt');
  await player.show('JewelWnd');
  await player.page.locator('[data-view="JewelWnd"] [data-part="barOption"] .tab').nth(1).click();
  await player.tap('JewelStoneItem');
  const merge = player.find('JewelMergeView.btnMerge');
  await merge.dblclick({ delay: 160 });
  await expect.poll(held).toEqual([small - 3, large + 1]);
  await merge.click();
  await expect.poll(held).toEqual([small - 6, large + 2]);
  expect(player.errors).toEqual([]);
});

test('what is typed stays in sight when the phone is turned, and a touch beside the keyboard does what it is meant for', async () => {
  const player = await game.enterRich('木鹿', 'upright');
  const { page } = player;
  await player.show('ChatWnd');
  const [field, keys, send] = ['ChatWnd.lblSpeech', 'VirtualKeyBoardWnd.board', 'ChatWnd.btnSend'].map((part) => player.find(part));
  await field.click();
  await player.strike('hao');
  // The game has filled the screen, whose size only the devtools change.
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setDeviceMetricsOverride', { width: 844, height: 390, deviceScaleFactor: 1, mobile: true });
  const foot = async (part: typeof field): Promise<number> => (await part.boundingBox())!.y;
  await expect.poll(async () => (await foot(keys)) - (await foot(field))).toBeGreaterThan(20);

  const { x, y, width, height } = (await send.boundingBox())!;
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  await gone(player, 'VirtualKeyBoardWnd');
  await expect.poll(() => field.inputValue()).toBe('');
  await expect.poll(() => page.locator('[data-view="ChatWnd"]').innerText()).toContain('hao');
  expect(player.errors).toEqual([]);
});
