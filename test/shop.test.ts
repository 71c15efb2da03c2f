import { expect, test } from 'vitest';
import { bag } from '../server/lords/estate.ts';
import { game } from './game.ts';

test('who lacks something is led to it in the shop, and pays there as he likes', async () => {
  const player = await game.enter('糜竺');
  const purse = (): Promise<[number, number, number, number]> => player.page.evaluate(() => {
    const { nMoney, nPresent, nFieldMark } = (window as any).classOf('UserInfoModel');
    return [nMoney, nPresent, nFieldMark, (window as any).classOf('PropDictModel').dictProp[9] ?? 0];
  });
  const [money, gifts, points, held] = await purse();
  const buy = async (tab: number, count: number, button: string): Promise<void> => {
    await player.page.evaluate((shopTab) => (window as any).classOf('ShopUtils').open(shopTab, 9), tab);
    // His keyboard writes Chinese: the digits come as wide as its characters.
    await player.type('ShopBuyWnd._propNum', String(count).replace(/\d/g, (digit) => '０１２３４５６７８９'[Number(digit)]));
    // His finger slips, and the second touch meets the shelf beneath the window.
    await player.find(`ShopBuyWnd.${button}`).dblclick();
  };
  // A weak network loses every picture once.
  const lost = new Set<string>();
  await player.page.route('**/pictures/**', (route) => {
    const url = route.request().url();
    return lost.has(url) ? route.continue() : (lost.add(url), route.abort());
  });
  await player.page.evaluate(() => (window as any).classOf('ShopUtils').open(1, 9));
  await player.sees('ShopBuyWnd');
  await expect.poll(() => player.page.locator('[data-view="ShopBuyWnd"] img').evaluateAll((pictures) => pictures.every((picture) => (picture as HTMLImageElement).naturalWidth))).toBe(true);
  expect(lost.size).toBeGreaterThan(0);
  // Seven wares lie on a board, beside the scroll bar.
  const tops = await player.page.locator('[data-view="ShopListItem"]').evaluateAll((wares) => wares.map((ware) => ware.getBoundingClientRect().top));
  expect(tops.filter((top) => top === tops[0])).toHaveLength(7);
  // He types at once; a click into the number asks for another one, and the next click adds to it.
  const amounts: string[] = [];
  for (const digit of '732') {
    if (digit !== '7') await player.tap('ShopBuyWnd._propNum');
    await player.page.keyboard.type(digit);
    amounts.push(await player.find('ShopBuyWnd._propNum').inputValue());
  }
  expect(amounts).toEqual(['7', '3', '32']);
  // Two clicks add nothing to the one that is offered.
  await player.page.evaluate(() => (window as any).classOf('ShopUtils').open(1, 9));
  const { x, y } = (await player.find('ShopBuyWnd._propNum').boundingBox())!;
  for (let click = 0; click < 2; click++) await player.page.mouse.click(x + 10, y + 10);
  await expect.poll(() => player.find('ShopBuyWnd._propNum').evaluate(({ selectionStart, selectionEnd }: HTMLInputElement) => selectionEnd! - selectionStart!)).toBe(1);
  await player.page.keyboard.type('12');
  expect(await player.find('ShopBuyWnd._propNum').inputValue()).toBe('12');
  await player.page.keyboard.press('Escape');
  // So does the painting behind a scene.
  await Promise.all([player.page.waitForResponse('**/login_commanding_room.svg*'), player.show('GeneralScene')]);
  await player.page.unroute('**/pictures/**');
  // At the very first opening the price is already the tab's.
  await buy(100, 3, '_btnScoreBuy');
  await expect.poll(purse).toEqual([money, gifts, points - 60, held + 3]);
  await buy(1, 20, '_btnMoneyBuy');
  await expect.poll(purse).toEqual([money - 100, gifts, points - 60, held + 23]);
  await expect.poll(() => player.find('ShopBuyWnd').count()).toBe(0);
  await buy(1, 2, '_btnGoldBuy');
  await expect.poll(purse).toEqual([money - 100, gifts - 10, points - 60, held + 25]);
  await buy(1, 9999, '_btnMoneyBuy');
  await player.sees('您的元宝数量不足够');
  await player.tap('Alert._btnYes');
  expect([await purse(), player.errors]).toEqual([[money - 100, gifts - 10, points - 60, held + 25], []]);
});

test('by keys alone a lord finds a ware, pays, and comes back the way he came', async () => {
  const player = await game.enterRich('甄宓');
  const { keyboard } = player.page;
  const focused = (): Promise<string> => player.page.evaluate(() => document.activeElement!.textContent!);
  const goTo = (text: string, key = 'Tab') => expect.poll(async () => (await keyboard.press(key), focused())).toContain(text);
  const isThere = (role: 'dialog' | 'option', name: string, selected?: true) => player.page.getByRole(role, { name, selected }).waitFor();
  // The map is touched in the middle of the screen, where his city lies.
  await goTo('黄巾');
  await keyboard.press('Enter');
  await expect.poll(() => player.text('WorldmapWnd')).toContain('甄宓城');
  await keyboard.press('Escape');
  await goTo('政厅');
  await keyboard.press('Enter');
  await player.sees('ZhengTingWnd');
  await goTo('商城');
  await keyboard.press('Enter');
  await isThere('dialog', '商城');
  // The drawers are one stop, and so is the stall.
  await goTo('热卖商品');
  await goTo('增产加速', 'ArrowDown');
  await keyboard.press('Space');
  await isThere('option', '增产加速', true);
  // What is hidden or grey keeps nobody out of a list.
  await player.find('ShopListItem').evaluate((first) => first.classList.add('hidden'));
  await keyboard.press('Tab');
  await goTo('募兵令', 'ArrowRight');
  const held = (): number => bag(game.lord('甄宓')).get(29) ?? 0;
  const before = held();
  await keyboard.press('Enter');
  await player.sees('ShopBuyWnd');
  await keyboard.type('3');
  // The key that pays does not touch the ware to which it leads back.
  await keyboard.press('Enter');
  await expect.poll(held).toBe(before + 3);
  await player.find('ShopBuyWnd').waitFor({ state: 'detached' });
  expect(await focused()).toContain('募兵令');
  // A mouse takes the focus to no entry.
  await player.tap('君主宝物');
  expect(await focused()).not.toContain('君主宝物');
  await keyboard.press('Tab');
  for (const door of ['商城', '政厅']) {
    await keyboard.press('Escape');
    await expect.poll(focused).toBe(door);
  }
  expect(player.errors).toEqual([]);
});
