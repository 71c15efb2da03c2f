/*
 * Plays the forging of stones, beasts and evil arms through the windows of a browser, while the
 * test reads and fills the lord's bag straight on the server. Props are given before he enters;
 * then come the taps, and at the end the bag shows what was spent or won. Server and test share
 * one process, so a fixed Math.random in the test also decides the server's dice.
 */
import { expect, test, vi } from 'vitest';
import { earn } from '../server/lords/economy.ts';
import { bag, give } from '../server/lords/estate.ts';
import { game } from './game.ts';

test('two stones become a better one, and three beasts another', async () => {
  await game.prepare('欧冶子');
  const lord = game.lord('欧冶子');
  earn(lord, { nGold: 1e8 });
  for (const [type, num] of [[9115, 1], [9105, 1], [9, 50], [7507, 3], [122, 50]]) give(lord, type, num);
  const player = await game.enter('欧冶子');
  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  // The name matches any part of an entry's text, and the first match is taken: '5级武力宝石' also fits
  // '15级武力宝石'. That is why the stone of level 15 goes into its slot before the one of level 5 is
  // looked for.
  const take = (name: string): Promise<void> => player.page.locator('[data-view="TrayItem"]:visible', { hasText: name }).first().click();

  await player.show('NewTownScene');
  await player.tap('NewTownScene.npc2');
  await player.tap('MixStoneWnd.btnMain');
  await take('15级武力宝石');
  await player.tap('MixStoneWnd.btnSub');
  await take('5级武力宝石');
  await expect.poll(() => player.text('MixStoneWnd.range')).toMatch(/最小属性:17\s+最大属性:18/);
  await player.shot('forge-stones');
  // The offered range is 17 to 18, and a die of 0.9 lands on 18. The pearls are counted before the
  // tap, because the bag is live and will have lost 13 of them afterwards.
  const [pearls, chance] = [bag(lord).get(9)!, vi.spyOn(Math, 'random').mockReturnValue(0.9)];
  await player.tap('MixStoneWnd.produce_btn');
  await expect.poll(() => player.text('MixStoneWnd.txtResult')).toBe('18级武力宝石');
  chance.mockRestore();
  await player.shot('forge-stone');
  expect(bag(lord).get(9)).toBe(pearls - 13);
  await player.page.keyboard.press('Escape');

  await player.tap('NewTownScene.npc5');
  await player.tap('MakeItem.img3');
  await take('翼龙');
  await player.tap('PropVipUseBox._btnOk');
  await player.shot('forge-beasts');
  await player.tap('MakeItem.mixBtn');
  await player.sees('成功合成宝物');
  await player.shot('forge-beast');
  expect(player.errors).toEqual([]);
});

test('a lord turns in gems for an evil one, and gear for his generals', async () => {
  await game.prepare('张鲁');
  const lord = game.lord('张鲁');
  for (const [type, num] of [[9120, 60], [9, 400]]) give(lord, type, num);
  const player = await game.enter('张鲁');
  await player.page.evaluate(() => (window as any).classOf('WndUtils').closeAllWindow());
  const first = (): Promise<void> => player.page.locator('[data-view="TrayItem"]:visible').first().click();

  await player.tap('OperatorBottomView.btnZhengting');
  await player.tap('ZhengTingWnd.btnShenbing');
  await player.tap('EvilMainView.exchange');
  await player.sees('请选择一件神兵');
  await player.tap('EvilMainView.prop2');
  // The second slot alone asks how many to put in, so its count has to be confirmed before the
  // next slot can be touched.
  for (const slot of ['evil1', 'evil2', 'evil3', 'evil4', 'evil5']) {
    await player.tap(`EvilMainView.${slot}`);
    await first();
    if (slot === 'evil2') await player.tap('CountWnd._btnOk');
  }
  await player.shot('evil-gifts');
  await player.tap('EvilMainView.exchange');
  await player.sees('打造神兵 魔');
  await player.shot('evil-fed');

  const tab = player.page.locator('.tab', { hasText: '魔宝石' });
  await tab.click();
  await player.tap('EvilMainView.prop1');
  // Touching the open tab again drops the choice of prop1, as the request to choose shows.
  await tab.click();
  await player.tap('EvilMainView.exchange');
  await player.sees('请选择一件神兵');
  await player.tap('EvilMainView.prop1');
  await player.tap('EvilMainView.evil1');
  await player.page.locator('[data-view="TrayItem"]:visible', { hasText: '20级武力宝石' }).click();
  await player.page.locator('[data-view="CountWnd"] input').press('End');
  await player.tap('CountWnd._btnOk');
  await player.tap('EvilMainView.evil2');
  await first();
  await player.tap('CountWnd._btnOk');
  await player.tap('EvilMainView.exchange');
  // Two filled slots are not enough: the exchange goes on asking until the third is filled as
  // well.
  await player.sees('请装入宝物');
  await player.tap('EvilMainView.evil3');
  await first();
  await player.tap('EvilMainView.exchange');
  // Until he chooses one, he means the first.
  await tab.click();
  await player.tap('EvilMainView.award');
  await player.sees('EvilMainView.fire');
  await player.shot('evil-claimed');
  await expect.poll(() => bag(lord).get(9140)).toBe(1);
  expect(player.errors).toEqual([]);
});
