/*
 * Plays lords in a real page against a server whose state the tests can reach directly: buildings,
 * camp, forge, research, tavern, markets and garden. A test usually prepares the lord's state on
 * the server, enters one of his houses through `visit`, acts by touch, and then compares the page
 * with the server. Answers arrive later than the touch, so most results are polled. Several tests
 * move an end time on the server first and then run the page's own timer, to bring about the
 * moment when work ends.
 */
import { expect, test, vi } from 'vitest';
import { citiesOf } from '../server/world/cities.ts';
import { campOf } from '../server/lords/camps.ts';
import { earn, stockOf } from '../server/lords/economy.ts';
import { bag, generalsOf } from '../server/lords/estate.ts';
import { horsesOf } from '../server/lords/horses.ts';
import { tellSupplies } from '../server/lords/loyalty.ts';
import { offer } from '../server/lords/tavern.ts';
import { buildingsOf, sciencesOf } from '../server/lords/works.ts';
import { now } from '../server/world/clock.ts';
import { game } from './game';
import type { Device, Player } from './play';

/** A rich lord before one of his houses, on one of its tabs. */
async function visit(lord: string, type: number, tab: number, device?: Device): Promise<Player> {
  const player = await game.enterRich(lord, device);
  // The house is looked up in his first city, and he must own one of this type there. Its land and
  // id come from the server, because the page needs both to open the right house.
  const [{ id }] = citiesOf(game.lord(lord));
  const { land, id: nDBId } = buildingsOf(game.lord(lord), id).find((b) => b.type === type)!;
  await player.open('open_inside', 2, { landId: land, type, nDBId, switch: tab });
  return player;
}

/** A button of the entry that names something. */
const press = (player: Player, view: string, entry: string, button: string): Promise<void> =>
  player.page.locator(`[data-view="${view}"]`, { hasText: entry }).first().locator(`[data-part="${button}"]`).click();

// The button turns from hurrying to enlarging when the work ends. A touch meant for the first must
// not count as the second, so the page is asked for a while whether a touch there comes too late.
test('who hurries a building on does not pay for its next level because the work has just ended', async () => {
  const lord = '曹子文';
  await game.prepare(lord);
  const [{ id }] = citiesOf(game.lord(lord));
  const house = buildingsOf(game.lord(lord), id).find(({ type }) => type === 17)!;
  // Set before he enters, so that the page finds the work still running and labels the button for
  // hurrying.
  house.done = now() + 600;
  const player = await visit(lord, 17, 0);
  await expect.poll(() => player.text('BuildingInfoView.doAction')).toBe('加速');
  // The server's work ends first, and then the page's timer is run by hand. The other way round,
  // the page could still be told that the work goes on.
  house.done = now();
  const lates = await player.page.evaluate(async (land) => {
    const button = document.querySelector('[data-view=BuildingInfoView] [data-part=doAction]')!;
    const { x, y } = button.getBoundingClientRect();
    const { dictBuildings } = (window as any).classOf('BuildingArrModel').getInstance();
    dictBuildings[land].runFor(1);
    // The observer is set in the same task as the timer's run, so a label that changes with a
    // later answer is caught.
    await new Promise<void>((turned) => new MutationObserver(() => turned()).observe(button, { childList: true, subtree: true }));
    const lates: boolean[] = [];
    // The three looks fall about 0, 700 and 1400 milliseconds after the label has changed. The
    // expected true, true, false says that the guard outlasts the second look and is over by the
    // third.
    for (const wait of [0, 700, 700]) {
      await new Promise((later) => setTimeout(later, wait));
      lates.push((window as any).hand.isLate(undefined, x + 1, y + 1));
    }
    return lates;
  }, house.land);
  expect([await player.text('BuildingInfoView.doAction'), lates]).toEqual(['升级', [true, true, false]]);
});

test('a lord calls up soldiers, as many as he can pay, and hurries them on', async () => {
  const player = await visit('曹子建', 22, 1);
  await press(player, 'CampEnlistItem', '长枪兵', '_btnRecruit');
  const field = player.find('CampArmyWnd.txtNumber');
  await field.fill('999999');
  // The field itself lowers 999999 to the 200000 he can have, before anything is ordered.
  expect(await field.inputValue()).toBe('200000');
  await field.fill('300');
  await player.tap('CampArmyWnd.btnOk');
  await player.sees('长枪兵 300');
  const free = (): Promise<string> => player.page.locator('[data-view="CampEnlistItem"]', { hasText: '长枪兵' }).locator('[data-part="_txtFree"]').innerText();

  // Two batches were there before him; the first of them is done at once, with a single order.
  const orders = bag(game.lord('曹子建')).get(28)!;
  await press(player, 'CampQueueItem', '长枪兵 60', '_btnSpeed');
  await player.page.locator('[data-view="SpeedUpWnd"] .item', { hasText: '义兵令' }).click();
  /** Whether a finger comes too late that was on its way to the first batch when the next one moved up. */
  const isLate = (men: string): Promise<boolean> => player.find('CampQueueItem').evaluate((item, men) => new Promise<boolean>((done) => {
    // The place of the cancel button is taken before the list moves, as a finger on its way would
    // have aimed. The look comes 600 milliseconds after the text has lost `men`. Later changes may
    // look again, but a promise settles only once.
    const { x, y } = item.querySelector('[data-part=_btnCancel]')!.getBoundingClientRect();
    const look = (): void => done((window as any).hand.isLate(undefined, x + 1, y + 1));
    new MutationObserver(() => item.textContent.includes(men) || setTimeout(look, 600)).observe(item, { childList: true, characterData: true, subtree: true });
  }), men);
  // Not awaited yet: the observer has to be in place before the tap that makes the batch vanish.
  const hurried = isLate('长枪兵 60');
  await player.tap('SpeedUpConfirmWnd._btnOk');
  await expect.poll(() => player.find('长枪兵 60').count()).toBe(0);
  expect(bag(game.lord('曹子建')).get(28)).toBe(orders - 1);
  // By his own deed: he goes on at once. When time ends the next one, he calls off neither.
  expect(await hurried).toBe(false);
  // The space before the number keeps it from matching the end of a longer one, such as 1200.
  const ended = isLate(' 200');
  const lord = game.lord('曹子建');
  // The job ends on the server before the page's timer runs, so that the page, when it asks,
  // learns of a batch that is really over.
  campOf(lord, citiesOf(lord)[0].id).jobs[0].end = now();
  await player.page.evaluate(() => (window as any).classOf('UserInfoModel').arrTimerEnlist.find(({ nState }: { nState: number }) => nState).runFor(1));
  expect(await ended).toBe(true);
  await player.tap('士兵招募');
  expect(await free()).toBe('空闲：1860');
  expect(player.errors).toEqual([]);
});

test('after a phone has slept the camp and the forges count on', async () => {
  const player = await visit('曹子廉', 22, 2);
  const lord = game.lord('曹子廉');
  const [{ id }] = citiesOf(lord);
  const { land: landId, id: nDBId } = buildingsOf(lord, id).find(({ type }) => type === 37)!;
  /** The page has missed more than a minute, and asks its lists anew. */
  const countsOn = async (queue: string): Promise<void> => {
    const rest = (): Promise<string> => player.text(`${queue}._txtTime`);
    // Waits until a time is shown at all; otherwise the comparison below could start from an empty
    // text.
    await expect.poll(rest).toMatch(/\d/);
    await player.page.evaluate(() => ((window as any).classOf('GlobalObject').framesCounter -= 100));
    // Three seconds leave room for the renewed lists to arrive. The change looked for afterwards
    // is then a clock that counts, rather than the renewal itself.
    await player.page.waitForTimeout(3000);
    const before = await rest();
    await expect.poll(rest).not.toBe(before);
  };
  await countsOn('CampQueueItem');
  await player.open('open_inside', 2, { landId, type: 37, nDBId, switch: 1 });
  // Something has to be in the forge's queue before its clock can be watched.
  await player.tap('ForgeBuilding._btnForge');
  await countsOn('ForgeListItem');
  expect(player.errors).toEqual([]);
});

test('on a phone a lord has a science researched, and thinks better of it', async () => {
  await game.prepare('诸葛思远');
  // Picks the science that has an end, the one under research, and changes it before he enters, so
  // that the page loads the new time.
  sciencesOf(game.lord('诸葛思远')).find(({ end }) => end)!.end = now() + 20 * 3600;
  const player = await visit('诸葛思远', 28, 1, 'phone');
  const [{ id }] = citiesOf(game.lord('诸葛思远'));
  const item = (science: string, button: string) => player.page.locator('[data-view="ResearchListItem"]', { hasText: science }).locator(`[data-part="${button}"]`);
  const hours = async (): Promise<number> => parseInt(await item('伐木术', 'lblRestTime').innerText(), 10);
  // Twenty hours less the seconds spent on entering read as 19 and some minutes, and `parseInt`
  // keeps the leading 19.
  expect(await hours()).toBe(19);
  await item('伐木术', '_btnSpeed').click();
  await player.page.locator('[data-view="SpeedUpWnd"] .item').first().click();
  await expect.poll(hours).toBeLessThan(19);
  // When it ends stands before the scholar, too, and there he calls it off.
  await player.tap('ResearchStatusItem');
  await player.tap('ResearchStatusItem.btnDown');
  await player.tap('Alert._btnYes');
  await player.find('ResearchStatusItem').waitFor({ state: 'detached' });
  // Read after the research was called off, so that whatever this did to the stock stays out of
  // the comparison with the next one.
  const { nGold } = stockOf(game.lord('诸葛思远'), id);
  await item('建筑学', '_btnDown').click();
  await player.shot('research-phone');
  await item('建筑学', '_btnResearch').click();
  // The button for hurrying stands there once the research has begun, so by then the price can be
  // looked for.
  await item('建筑学', '_btnSpeed').waitFor();
  expect(stockOf(game.lord('诸葛思远'), id).nGold).toBeLessThan(nGold);
  // A city researches one science at a time.
  expect(await item('农耕术', '_btnResearch').isDisabled()).toBe(true);
  expect(player.errors).toEqual([]);
});

test('a lord sends for other guests, and one of them joins him once', async () => {
  const player = await visit('刘玄德', 18, 1);
  const names = (): Promise<string[]> => player.page.locator('[data-view="WineBarListItem"] [data-part="_label1"]').allInnerTexts();
  await expect.poll(async () => (await names()).length).toBe(8);
  const before = await names();
  await player.tap('WineBarWnd._btnRefresh2');
  await expect.poll(names).not.toEqual(before);

  const [guest, ...others] = await names();
  await player.shot('wine-bar');
  // The double click sends two touches to the same place. Of eight guests seven must be left; six
  // would mean that the second touch had hired whoever moved up.
  await player.page.locator('[data-view="WineBarListItem"] [data-part="_btnEmploy"]').first().dblclick();
  await expect.poll(names).not.toContain(guest);
  expect((await names()).length).toBe(others.length);
  // Whoever serves him already would leave him only a soul.
  offer(game.lord('刘玄德'), generalsOf(game.lord('刘玄德')).at(-1)!.nType);
  // The offer was changed on the server alone, so he has to refresh before the page can show it.
  await player.tap('WineBarWnd._btnRefresh2');
  await player.sees('换将魂');

  // A horse that he buys is gone from its market, too.
  const { land: landId, id: nDBId } = buildingsOf(game.lord('刘玄德'), citiesOf(game.lord('刘玄德'))[0].id).find((b) => b.type === 48)!;
  // Setting the length empties the very array that was handed out, where assigning a new one would
  // leave it as it was.
  horsesOf(game.lord('刘玄德')).length = 0;
  await player.open('open_inside', 2, { landId, type: 48, nDBId, switch: 1 });
  const horses = player.page.locator('[data-view="HorseMarketListItem"]');
  await expect.poll(() => horses.count()).toBe(6);
  await player.tap('HorseMarketListItem._btnBuy');
  await expect.poll(() => horses.count()).toBe(5);
  expect(player.errors).toEqual([]);
});

test('a horse that he cannot have does not take the place of the one before the buyer', async () => {
  const player = await visit('伯乐', 48, 1);
  await player.sees('HorseMarketListItem');
  const [{ id }] = citiesOf(game.lord('伯乐'));
  // Emptied after he has entered, so that the riches he is given on the way in do not cover it.
  stockOf(game.lord('伯乐'), id).nGold = 0;
  const led = await player.text('HorseMarketWnd.called');
  await player.page.locator('[data-view="HorseMarketListItem"] [data-part="_btnBuy"]').nth(1).click();
  // The refusal has to be there first. A comparison made at once would find the old horse simply
  // because no answer had come yet.
  await expect.poll(async () => (await player.told()).length).toBe(1);
  expect([await player.text('HorseMarketWnd.called'), player.errors]).toEqual([led, []]);
});

test('at the market ingots become wood, and wood becomes gold', async () => {
  const player = await visit('糜子方', 19, 2);
  const [{ id }] = citiesOf(game.lord('糜子方'));
  // Copied on each call, since `before` has to keep its numbers while the server goes on changing
  // the stock.
  const stock = (): ReturnType<typeof stockOf> => ({ ...stockOf(game.lord('糜子方'), id) });
  const before = stock();
  await player.find('MarketBuyView.nWood').locator('input').fill('2');
  await player.tap('MarketBuyView.btnDeal');
  await player.tap('Alert._btnYes');
  await expect.poll(() => stock().nWood - before.nWood).toBeGreaterThanOrEqual(20000000);
  // The 0 that stands there after a deal gives way to his next number, wherever and however often he clicks.
  const field = player.find('MarketBuyView.nWood').locator('input');
  // The field must have gone back to 0, or the next typing would meet the 2 of the last deal.
  await expect.poll(() => field.inputValue()).toBe('0');
  for (let click = 0; click < 3; click++) await field.click({ position: { x: 4, y: 10 } });
  await player.page.keyboard.type('12');
  // Exactly 12: a 0 left standing would give 012 or 120, depending on where the click had put the
  // cursor.
  expect(await field.inputValue()).toBe('12');
  await player.find('MarketWnd._switch').locator('.tab', { hasText: '出售' }).click();
  await player.find('MarketSaleView.nWood').locator('input').fill('20000000');
  // While he thinks it over, the taxes come in.
  const gold = await player.text('MarketWnd._txtGold');
  earn(game.lord('糜子方'), { nGold: 9 }, id);
  tellSupplies(game.lord('糜子方'), id);
  await expect.poll(() => player.text('MarketWnd._txtGold')).not.toBe(gold);
  // The keyboard is enough to deal.
  for (const question of ['MarketWnd', 'Alert']) {
    // The first Enter brings up the question and the second answers it, so each window must be
    // seen before its key is pressed.
    await player.sees(question);
    await player.page.keyboard.press('Enter');
  }
  // The purchase had lifted the wood by at least 20000000, so falling below that mark shows that
  // the sale went through.
  await expect.poll(() => stock().nWood).toBeLessThan(before.nWood + 20000000);
  // More than the taxes of a few seconds.
  expect(stock().nGold).toBeGreaterThan(before.nGold + 1000000);
  expect(player.errors).toEqual([]);
});

test('in the garden a lord fishes, waits, and has a rod for another line', async () => {
  const player = await visit('姜太公', 34, 1);
  const lord = game.lord('姜太公');
  const rods = bag(lord).get(65)!;
  // The server draws its luck in this same process, so the fixed 0.3 decides what is caught, and
  // both casts can expect the same fish.
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0.3);
  // The name serves twice: `Fish` taps `_btnFish` to cast and `_btnFishStop` to pull in.
  const cast = async (button: string): Promise<void> => {
    await player.tap(`GardenWnd._btn${button}`);
    await player.sees('SwitchingFishView');
    await player.shot(`garden-${button}`);
    await player.tap(`GardenWnd._btn${button}Stop`);
    await player.sees('恭喜您钓到 鲈鱼');
    await player.sees('木材×');
  };
  await cast('Fish');
  await player.sees('剩余100分钟');
  await player.shot('garden-caught');
  await player.tap('FishEndView._btnClose');
  await cast('Fishex');
  await player.sees('剩余100分钟');
  // Compared after both casts: the first is free, and just the second takes a rod.
  expect(bag(lord).get(65)).toBe(rods - 1);
  expect(player.errors).toEqual([]);
  luck.mockRestore();
});
