/*
 * Checks how a lord's goods, purse, recruits and loyalty change, both by direct calls to the
 * economy and through the handlers of the modules. The date is faked and stands still, so time
 * moves on only where a test calls passTime, and amounts can be compared exactly. Tests build on
 * either a bare lord with an id of his own or a complete one from newLord, and change his
 * buildings, bag and effects in place to reach the state that they need. Then they act, and
 * compare what he has with what he had.
 */
import { expect, it, vi } from 'vitest';
import { items } from '../../data/table';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal';
import army from '../modules/army';
import inside from '../modules/inside';
import { newLord } from '../testing/lords';
import { citiesOf } from '../world/cities';
import { now, passTime } from '../world/clock';
import type { Player } from '../world/player';
import { campOf } from './camps';
import { earn, GOODS, outputOf, owns, spend, stockOf, takeOrBuy } from './economy';
import { bag, effectsOf, find, nextId } from './estate';
import { loyaltyOf, please } from './loyalty';
import { purseOf } from './purse';
import { found, LORE } from './unions';
import { buildingsOf, peopleOf, storeOf } from './works';

// Stocks rise by the second, however slow the machine is.
vi.useFakeTimers({ toFake: ['Date'] });
/**
 * A lord with the bare fields, who drops whatever is pushed to him. No id serves in two tests, so
 * nothing that is kept for one lord reaches another case.
 */
const lord = (id: number): Player => ({ id, account: '', nickname: `${id}`, cityname: '徐州', picture: 0, sex: 0, province: 0, firstGeneral: 11, created: 0, logins: 9, push() {} });

it('takes a price whole or not at all', () => {
  const player = lord(1);
  const [main, other] = citiesOf(player).map(({ id }) => id);
  const price = { nRice: 1000, nGold: 10, ingots: 5, nProp: items(22, 2) };
  // Amounts are rounded down, because stocks that grow by the second may hold fractions.
  const state = () => [stockOf(player, main).nRice, stockOf(player, main).nGold, purseOf(player).ingots, bag(player).get(22)].map(Math.floor as (value?: number) => number);
  const [rice, gold, ingots, plans] = state();

  // The price is paid three times at once: 3 times 1000 rice, 10 gold, 5 ingots and 2 plans.
  expect(spend(player, price, main, 3)).toBe(true);
  expect(state()).toEqual([rice - 3000, gold - 30, ingots - 15, plans - 6]);
  // In turn: too many items, too many points, too many times, and then times below one. A price
  // taken -1 times would otherwise pay him. In the first two the rice and gold would suffice, so a
  // part taken too early would show in the state below.
  for (const [cost, times] of [[{ ...price, nProp: items(22, 99) }, 1], [{ ...price, points: 1e9 }, 1], [price, 1000], [price, -1], [price, 0]] as const) expect(spend(player, cost, main, times)).toBe(false);
  expect(spend(player, price, citiesOf(lord(2))[0].id)).toBe(false);
  expect(state()).toEqual([rice - 3000, gold - 30, ingots - 15, plans - 6]);

  // Goods go to the city that is named, repute to the lord himself: 100000 iron and 500 more, 100
  // repute and 7 more.
  earn(player, { nIron: 500, repute: 7 }, other);
  expect([Math.floor(stockOf(player, other).nIron), purseOf(player).repute]).toEqual([100500, 107]);
  // What was meant for a city that is another's by now comes home.
  const wood = stockOf(player, main).nWood;
  earn(player, { nWood: 500 }, citiesOf(lord(2))[0].id);
  expect(stockOf(player, main).nWood - wood).toBe(500);
});

it('pays ingots for the items that are missing', () => {
  const player = lord(3);
  const before = purseOf(player).ingots;
  bag(player).set(8, 3);
  // Seven of the ten are missing and cost 10 ingots each. An item that is used up leaves the bag
  // altogether instead of staying there with 0.
  expect([takeOrBuy(player, 8, 10), purseOf(player).ingots, bag(player).has(8)]).toEqual([true, before - 70, false]);
  bag(player).delete(224);
  expect([takeOrBuy(player, 8, 1000), takeOrBuy(player, 224)]).toEqual([false, false]);
});

it('lets stocks grow with the hours, as far as the stores hold them', () => {
  const player = lord(4);
  const [{ id }] = citiesOf(player);
  // Makes room first, for a full store would take in nothing.
  spend(player, { nRice: 50000, nWood: 100 }, id);
  const { nRice } = stockOf(player, id);
  passTime(7200);
  // Output is counted by the hour, so 7200 seconds bring it twice.
  expect(Math.round(stockOf(player, id).nRice - nRice)).toBe(2 * outputOf(player, id).nRice.total);
  passTime(1e7);
  // Rice and wood stop at the 100000 that the stores hold, while gold grows beyond that.
  expect([stockOf(player, id).nRice, stockOf(player, id).nWood, owns(player, { nGold: 5e5 }, id)]).toEqual([100000, 100000, true]);
  buildingsOf(player, id).push({ id: 0, land: 98, type: C.BUILDING_STORE, level: 1, done: 0 });
  passTime(1e7);
  expect(stockOf(player, id).nRice).toBeGreaterThan(100000);
});

it('counts what is done while its lord is away from its own moment on, and once', () => {
  const player = newLord();
  const [{ id: city }] = citiesOf(player);
  const all = buildingsOf(player, city);
  const store = { id: nextId(), land: 98, type: C.BUILDING_STORE, level: 1, done: 0 };
  all.push(store);
  spend(player, { nRice: stockOf(player, city).nRice }, city);
  const [room, output] = [storeOf(player, city), outputOf(player, city).nRice.total];
  // Rice starts from nothing and fills the store at least five hours before its work ends: with
  // room for 100000 and 30000 an hour it would be 4 + 5 = 9 hours.
  const hours = Math.ceil(room / output) + 5;
  const field = find(all, 'type', C.BUILDING_RICE)!;
  // The store is long full when its work ends; an hour later the fields bring more, and for the hour after that a book helps.
  store.done = now() + 3600 * hours;
  field.done = store.done + 3600;
  effectsOf(player).set(C.PROP_LIANGSHITIANSHU, field.done + 3600);
  const at = (moment: number) => outputOf(player, city, moment).nRice.total;
  // The full store, then one hour at each of three rates: with the larger store, with the better
  // field as well, and after the book has run out. Each rate is the one that holds at the start of
  // its hour.
  const brought = room + at(store.done) + at(field.done) + at(field.done + 3600);
  // Makes sure that the field and the book both change the rate, or the sum above would prove
  // nothing about their moments.
  expect([at(store.done) < at(field.done), at(field.done) > at(field.done + 3600)]).toEqual([true, true]);
  passTime(3600 * (hours + 3));
  const seen = () => [Math.round(stockOf(player, city).nRice), storeOf(player, city), outputOf(player, city).nRice.total];
  const before = seen();
  // The larger store may still hold less than the three hours bring, so its own limit counts too.
  expect(before[0]).toBe(Math.min(brought, before[1]));
  expect(before[1]).toBeGreaterThan(room);
  // His page still shows the old level, and asks for the new one.
  for (const { id: nDBId } of [store, field]) {
    expect(inside.NET_COMM_BUILTCANCEL(player, { city, nDBId }).nDBId).toBe(-1);
    expect([inside.NET_COMM_UPGRADCOMPLETE(player, { city, nDBId }).nResult, inside.NET_COMM_UPGRADCOMPLETE(player, { city, nDBId }).nResult]).toEqual([1, -1]);
  }
  // Asking for the new level adds nothing, since it has counted from the moment when the work
  // ended.
  expect(seen()).toEqual(before);
});

it('brings half as much again from the land while its lord is there', () => {
  const player = lord(7);
  const [{ id }] = citiesOf(player);
  const { land, total } = outputOf(player, id).nWood;
  // A lord without this method counts as away, so the first output was taken without the bonus.
  player.isAway = () => false;
  // Only the share of the land grows, not the whole: were it 8000, the total would rise by 4000.
  expect(outputOf(player, id).nWood.total - total).toBe(land / 2);
});

it('lets two buildings change places', () => {
  const player = newLord();
  const [{ id: city }] = citiesOf(player);
  const [one, other] = buildingsOf(player, city).filter(({ type }) => type > C.BUILDING_COLLECT);
  const lands = [one.land, other.land];
  bag(player).set(160, 1);
  // The request names one building and the land it goes to; whoever stands there has to take the
  // land that is left.
  expect(inside.NET_COMM_BUILDING_EXCHANGE(player, { city, nDBId: one.id, nPose: other.land }).nResult).toBe(1);
  expect([other.land, one.land]).toEqual(lands);
});

it('lets houses be built where people are lacking, and nothing that takes more of them', () => {
  const player = newLord();
  const [{ id: city }] = citiesOf(player);
  const all = buildingsOf(player, city);
  const house = all.find(({ type }) => type === C.BUILDING_HOUSE)!;
  expect(inside.NET_COMM_DISMANTLEBUILDING(player, { city, nDBId: house.id, password: '' }).nDBId).toBe(house.id);
  // Every building is raised, not farms alone, until more people are needed than live there.
  for (const farm of all) farm.level = 20;
  expect(peopleOf(player, city).idle).toBeLessThan(0);
  // Each type gets a land of its own, so that the second building is not refused because the first
  // stands there.
  const build = (type: number): number => inside.NET_COMM_NEWBUILDING(player, { city, landId: 50 + type, type }).nDBId;
  expect([build(C.BUILDING_HOUSE) > 0, build(C.BUILDING_STORE)]).toEqual([true, -1]);
});

it('gives back what recruits have cost who are called off, and half of it for soldiers who are dismissed', () => {
  const player = newLord();
  const [{ id: city }] = citiesOf(player);
  const [SPEARMEN, num] = [2, 100];
  const stock = (): number[] => GOODS.map((good) => Math.round(stockOf(player, city)[good]));
  buildingsOf(player, city).push({ id: 0, land: 98, type: C.BUILDING_CAMP, level: 2, done: 0 });
  // Clears the recruits with whom a camp may start, so that the one asked for below is alone.
  campOf(player, city).jobs.length = 0;
  const before = stock();
  const { nDBid: DBId = 0 } = army.NET_COMM_CAMPENLISTRWQUEST(player, { city, type: SPEARMEN, num });
  // The price of 100 spearmen in rice, wood, iron and gold. Calling them off brings back all of
  // it, once; a second call finds no such job.
  expect(before.map((amount, i) => amount - stock()[i])).toEqual([3000, 2400, 1400, 200]);
  expect([army.NET_COMM_CAMPCANCEL(player, { city, DBId }).nResult, stock(), army.NET_COMM_CAMPCANCEL(player, { city, DBId }).nResult]).toEqual([1, before, -1]);
  // Sets the number instead of adding to it, so that half the price of exactly 100 comes back,
  // whatever the camp held.
  campOf(player, city).free.set(SPEARMEN, num);
  const dismiss = () => army.NET_COMM_CAMPDISMISS(player, { city, type: SPEARMEN, password: '' }).nResult;
  expect([dismiss(), dismiss(), stock().map((amount, i) => amount - before[i])]).toEqual([1, 0, [1500, 1200, 700, 100]]);
});

it('is liked less and less where people have no work', () => {
  const player = lord(5);
  const [{ id, loyal }] = citiesOf(player);
  const workless = (): boolean => peopleOf(player, id).idle >= peopleOf(player, id).all / 4;
  // Lets the hours pass first and reads the loyalty afterwards.
  const after = (hours: number): number => (passTime(3600 * hours), loyaltyOf(player, id));
  expect([loyaltyOf(player, id), workless(), after(13)]).toEqual([loyal, false, loyal]);
  buildingsOf(player, id).push({ id: 200, land: 200, type: C.BUILDING_HOUSE, level: 5, done: 0 });
  // The new house brings people but no work, so a quarter or more are idle, and thirteen hours
  // cost 3 points.
  expect([workless(), after(13)]).toEqual([true, loyal - 3]);
  please(player, id, 50);
  // Loyalty stops at 100 however much he pleases them, and a lord who does not own the city reads
  // 0.
  expect([after(0), loyaltyOf(lord(6), id)]).toEqual([100, 0]);
});

it('brings more for what the alliance has studied, and for the altars of beasts', () => {
  const player = newLord();
  const [{ id: city }] = citiesOf(player);
  const total = (): number[] => Object.values(outputOf(player, city)).map((good) => good.total);
  const alliance = found(player, '兴农盟');
  const grows = (act: () => void): boolean[] => {
    const before = total();
    act();
    return total().map((output, i) => output > before[i]);
  };
  // The sciences stand in the order of the goods, so the one at index i may raise only output i.
  // Levels from earlier rounds stay, which does no harm, as grows compares with the moment just
  // before.
  for (const [i, lore] of (['rice', 'wood', 'iron', 'taxes'] as const).entries()) {
    expect(grows(() => void (alliance.sciences.find(({ type }) => type === LORE[lore])!.level = 20))).toEqual([0, 1, 2, 3].map((good) => good === i));
  }
  expect(grows(() => void buildingsOf(player, city).push({ id: 0, land: 98, type: C.BUILDING_BAIHU, level: 20, done: 0 }))).toEqual([true, true, true, false]);
});
