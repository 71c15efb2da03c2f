/*
 * Trades on the three markets of the trade window, each test as a different lord, so their purses,
 * bags and orders don't mix. A test opens its market through visit, moves between tabs with
 * turnTo, acts in the page and then compares the page with what the server holds. Amounts are
 * measured against values read beforehand, not against fixed totals.
 */
import { expect, test } from 'vitest';
import { bag } from '../server/lords/estate.ts';
import { purseOf } from '../server/lords/purse.ts';
import { game } from './game';
import type { Device, Player } from './play';
import { measure } from './tour/measure';

/**
 * The market number selects the page of TradeWnd: the tests use 1 for equipment, 2 for resources
 * and 3 for treasures. Without a device, enterRich decides.
 */
async function visit(lord: string, market: number, device?: Device): Promise<Player> {
  const player = await game.enterRich(lord, device);
  await player.show('TradeWnd', { landId: 3, type: 20, switch: market });
  return player;
}

/**
 * Finds the tab by the text it contains, within the given bar, since the markets share tab names.
 */
const turnTo = (player: Player, tabs: string, name: string): Promise<void> => player.find(tabs).locator('.tab', { hasText: name }).click();

test('on the smallest phone a lord buys a sword, offers a spear and takes it back', async () => {
  const player = await visit('吕子明', 1, 'low');
  // An item that is used up may have no entry in the bag, which counts as 0.
  const permits = (): number => bag(game.lord('吕子明')).get(93) ?? 0;
  // Both must be read before the purchase, as the later checks are differences: 3 permits and 30
  // ingots.
  const [ingots, held] = [purseOf(game.lord('吕子明')).ingots, permits()];
  const offer = player.page.locator('[data-view="TradeEquipMarkItem"]', { hasText: '青铜剑' });
  await offer.locator('[data-part="_btnBuy"]').click();
  await player.tap('Alert._btnYes');
  // The click returns before the server has booked the trade, so this polls. The ingots can then
  // be read once.
  await expect.poll(permits).toBe(held - 3);
  expect(purseOf(game.lord('吕子明')).ingots).toBe(ingots - 30);
  await offer.waitFor({ state: 'detached' });

  await turnTo(player, 'TradeEquipView._equiptb', '我要出售');
  await player.page.locator('[data-view="TradeEquipOrderItem"]', { hasText: '丈八蛇矛' }).click();
  await player.find('TradeEquipSellWnd.txtInput').fill('45');
  await player.tap('TradeEquipSellWnd.okBtn');
  await turnTo(player, 'TradeEquipView._equiptb', '我的订单');
  const own = player.page.locator('[data-view="TradeEquipCheckItem"]', { hasText: '丈八蛇矛' });
  // The price typed in the sell window must come back unchanged in his own order.
  expect(await own.locator('[data-part="price"]').innerText()).toBe('45');
  // measure runs inside the page, and an empty texts is required on this smallest screen.
  expect((await player.page.evaluate(measure, 'TradeWnd')).texts).toEqual([]);
  await own.locator('[data-part="_btnCancel"]').click();
  await own.waitFor({ state: 'detached' });
  expect(player.errors).toEqual([]);
});

test('he orders gold, and what he ordered and withdrew is gone from his list', async () => {
  const player = await visit('陆伯言', 2);
  await turnTo(player, 'TradeResourceView._resourcetb', '我要收购');
  await player.find('TradeResourceOrder.txtInput1').fill('2');
  await player.find('TradeResourceOrder.txtInput2').fill('2000000');
  await player.shot('trade-order');
  await player.tap('TradeResourceOrder.okBtn');
  await player.tap('Alert._btnYes');
  await turnTo(player, 'TradeResourceView._resourcetb', '我的订单');
  // No text filter here: reading the amount fails if he has more than one order, so he must start
  // without any.
  const own = player.page.locator('[data-view="TradeResourceCheckItem"]');
  // The amount is the second input; the first held 2.
  expect(await own.locator('[data-part="num"]').innerText()).toBe('2000000');
  await own.locator('[data-part="btnLabel"]').click();
  await player.tap('Alert._btnYes');
  await own.waitFor({ state: 'detached' });
  expect(player.errors).toEqual([]);
});

test('a rare skill is offered and stands on the market', async () => {
  const player = await visit('周伯仁', 3);
  // He must own the skill from the start, or the count below means nothing.
  const held = bag(game.lord('周伯仁')).get(7075)!;
  await turnTo(player, 'TradeTreasureView._treasuretb', '我要出售');
  await player.page.locator('[data-view="TradeTreasureOrderItem"]', { hasText: '冰女' }).click();
  await player.find('TradeTreasureSellWnd.txtInput').fill('900');
  await player.tap('TradeTreasureSellWnd.okBtn');
  const own = player.page.locator('[data-view="TradeTreasureMarkItem"]', { hasText: '900' });
  // His own offer stands among the others on the market, but he can't buy it.
  expect(await own.locator('[data-part="_btnBuy"]').isDisabled()).toBe(true);
  await player.shot('trade-treasure');
  // The offered piece has left the bag already, before anybody buys it.
  expect(bag(game.lord('周伯仁')).get(7075)).toBe(held - 1);
  expect(player.errors).toEqual([]);
});
