/*
 * Checks who and what is on offer in the tavern, on the horse market and in the skill house: how
 * long it stays, what replaces it, and how building levels, used orders and payments add to it.
 * Each test gets a fresh, rich lord, then moves the clock and counts what the handlers list. Many
 * steps turn on the few seconds within which draws count as made at once, so the passTime calls
 * between them matter.
 */
import { beforeEach, expect, test } from 'vitest';
import { rules } from '../../data/rules';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import firstcharge from '../modules/firstcharge';
import general from '../modules/general';
import horse from '../modules/horse';
import skill from '../modules/skill';
import { newLord } from '../testing/lords';
import { addOrders, ordersOf, tellOrders } from '../war/orders';
import { citiesOf } from '../world/cities';
import { passTime } from '../world/clock';
import type { Player } from '../world/player';
import { did } from './deeds';
import { enrich, stockOf } from './economy';
import { find, generalsOf } from './estate';
import { lettersOf } from './letters';
import { soulsOf } from './souls';
import { invite, offer, offersOf } from './tavern';
import { buildingsOf } from './works';

const [NOTICE, CARD, JUDGE] = [8, 133, 38];
let lord: Player;
let city: number;
// Lord and city are new for each test, but the clock is not set back, so tests may count only on
// the time they pass themselves.
beforeEach(() => {
  lord = newLord();
  enrich(lord);
  city = citiesOf(lord)[0].id;
});
const guests = () => general.NET_COMM_WINEBARREFRESH(lord, { city }).arrayGeneral.map(({ nType }) => nType);

test('who was won waits in the tavern until he is taken in, whoever else is invited', () => {
  const [won, caught] = [3, 4];
  offer(lord, won);
  // The 2 marks him as caught, which has a waiting time of its own; being won must outweigh it.
  offer(lord, caught, 2);
  for (const item of [NOTICE, CARD]) {
    // Four days would end an ordinary stay. A won offer gets a new nTime at each look at the list,
    // and replace keeps it whatever its age.
    passTime(4 * 86400);
    expect(general.NET_COMM_WINEBARPROPREFRESH(lord, { city, id: item }).nResult).toBe(1);
    expect(guests()).toEqual(expect.arrayContaining([won, caught]));
  }
});

test('nobody sits in the tavern twice, however often he is won and whoever comes by', () => {
  const [passing] = guests();
  // Wins one who already sits there and one who does not, each twice, so both ways through win are
  // taken.
  for (const won of [passing, 3, passing, 3]) offer(lord, won);
  for (let day = 0; day < 20; day++) {
    // A third of a day is the eight hours after which others come by, so the 20 rounds bring 20
    // chances of a double in under seven days.
    passTime(86400 / 3);
    expect(guests().length).toBe(new Set(guests()).size);
  }
  expect(guests()).toEqual(expect.arrayContaining([passing, 3]));
});

test('ten draws bring what ten refreshes would, and one more replaces it', () => {
  const places = [
    [() => general.NET_COMM_WINEBARPROPREFRESH(lord, { city, id: NOTICE }), guests],
    [() => horse.NET_COMM_HORSEMARKET_PROPREFRESH(lord, { city, prop: JUDGE }), () => horse.NET_COMM_HORSEMARKET_LIST(lord, { city }).arr],
    [() => skill.NET_COMM_SKILLHOUSE_PROPREFRESH(lord, { city }), () => skill.NET_COMM_SKILLHOUSE_REFRESH(lord).arr],
  ] as const;
  for (const [refresh, present] of places) {
    present();
    // A minute is well beyond the three seconds of AT_ONCE, so the next draw replaces the first
    // guests instead of joining them.
    passTime(60);
    refresh();
    const one = present().length;
    passTime(60);
    for (let i = 0; i < 10; i++) refresh();
    // Not ten times as many, since a type that is already there is not added again; half as many
    // more is enough to show that the draws were kept together.
    expect(present().length).toBeGreaterThan(1.5 * one);
    passTime(60);
    refresh();
    expect(present().length).toBe(one);
  }
});

test('every fifty orders that a lord uses bring the skill house another skill', () => {
  addOrders(lord, 100);
  tellOrders(lord);
  const after = (orders: number): number => {
    ordersOf(lord).left -= orders;
    tellOrders(lord);
    return skill.NET_COMM_SKILLHOUSE_REFRESH(lord).arr.length;
  };
  const first = after(0);
  // The used orders add up to 49, 50, 51 and 100, so the skills gained over the first count are 0,
  // 1, 1 and 2.
  expect([49, 1, 1, 49].map((orders) => after(orders) - first)).toEqual([0, 1, 1, 2]);
});

test('each level of the tavern draws dearer guests, until nobody stays away', () => {
  // An invitation names no city, so the taverns of all his cities are set to the same level.
  const taverns = citiesOf(lord).map(({ id }) => find(buildingsOf(lord, id), 'type', C.BUILDING_BAR)!);
  const people = rules.general_condition.filter(({ nLengend }) => !nLengend);
  const met = (level: number, withFamous = false) => {
    for (const tavern of taverns) tavern.level = level;
    // Parts this level's draws from the last one's; without it guests of the earlier level would
    // still be counted.
    passTime(60);
    // All within one moment, so they pile up. Guests are drawn by chance, and 500 draws make it
    // very unlikely that one who could come is missed.
    for (let i = 0; i < 500; i++) invite(lord, withFamous);
    return people.filter(({ nID }) => find(offersOf(lord).list, 'nType', nID));
  };
  expect([1, 2, 19, 20].map((level) => Math.max(...met(level).map(({ nMoney }) => nMoney)))).toEqual([100000, 110000, 190000, 200000]);
  expect(met(20, true)).toEqual(people);
});

test('every fifth level of the skill house has one more skill on offer', () => {
  const house = find(buildingsOf(lord, city), 'type', C.BUILDING_SKILLHOUSE)!;
  const offered = (level = house.level): number => {
    house.level = level;
    return skill.NET_COMM_SKILLHOUSE_REFRESH(lord).arr.length;
  };
  // One more for each full five levels: 10 and 14 both give 8, 15 gives 9 and 20 gives 10, at once
  // and without a refresh.
  expect([10, 14, 15, 20].map(offered)).toEqual([8, 8, 9, 10]);
  passTime(60);
  skill.NET_COMM_SKILLHOUSE_PROPREFRESH(lord, { city });
  // Without an argument the level stays at the 20 set last, and a refresh by item must bring as
  // many.
  expect(offered()).toBe(10);
});

test('who has paid for a hero can take him in at once, poor as he is', () => {
  const newcomer = Object.assign(newLord(), { logins: 1 });
  const [{ id: home }] = citiesOf(newcomer);
  did(newcomer, 'pay', 1000);
  const { nGenType: type } = firstcharge.NET_COMM_FIRSTCHARGE_ENCOURAGE(newcomer, { kind: 1 }) as { nGenType: number };
  // The gold for him is no gift to be spent on something else.
  const { strName, nMoney } = find(rules.general_condition, 'nID', type)!;
  // The letter counts gold in units of ten thousand, so a price of 100000 reads 10万.
  expect(lettersOf(newcomer)[0]).toMatchObject({ title: `${strName}来投`, text: expect.stringContaining(`${nMoney / 1e4}万`) });
  const { nWineId: wineId } = find(general.NET_COMM_WINEBARREFRESH(newcomer, { city: home }).arrayGeneral, 'nType', type)!;
  const before = stockOf(newcomer, home).nGold;
  expect(general.NET_COMM_WINEBAREMPLOY(newcomer, { city: home, wineId, type, pos: 1 }).nResult).toBe(1);
  expect([generalsOf(newcomer).at(-1)!.nType, stockOf(newcomer, home).nGold < before]).toEqual([type, true]);
});

test('of a hero who waits in the tavern already, whoever has paid for him gets the soul', () => {
  // Every hero the reward can bring is seated beforehand, so it meets one who waits already,
  // whichever it picks.
  for (const type of JSON.parse(rules.recharge_award[0].nAwards) as number[]) offer(lord, type);
  did(lord, 'pay', 1000);
  const { nGenType, nAdd } = firstcharge.NET_COMM_FIRSTCHARGE_ENCOURAGE(lord, { kind: 1 }) as { nGenType: number; nAdd: number };
  expect([nAdd, find(soulsOf(lord), 'nGenSoulType', nGenType)?.nGenSoulNum]).toEqual([3, 1]);
});
