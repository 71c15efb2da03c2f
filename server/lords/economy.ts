import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Costs, RuleItem } from '../../src/rules/records/index.ts';
import { cities, citiesOf, isOwn, type City } from '../world/cities.ts';
import { now } from '../world/clock.ts';
import { terrainOf } from '../world/map.ts';
import { isNew, type Player } from '../world/player.ts';
import { did, timesOf } from './deeds.ts';
import { bag, effectsOf, find, give, isRunning, take } from './estate.ts';
import { purseOf, type Purse } from './purse.ts';
import { allied } from './unions.ts';
import { buildingsOf, knowledge, peopleOf, sciencesOf, storeOf, usage, usageOf } from './works.ts';

/** What something costs or brings. A row of a rule table that names goods and items is one. */
export interface Price extends Partial<Costs>, Partial<Purse> {
  nProp?: RuleItem;
  nProp2?: RuleItem;
}

const PURSE = ['ingots', 'gifts', 'points', 'repute'] as const;
export const GOODS = ['nRice', 'nWood', 'nIron', 'nGold'] as const;

/** Ingots and gift money as most replies name them. */
export const moneyOf = (player: Player): { nMoney: number; nPresent: number } => ({ nMoney: purseOf(player).ingots, nPresent: purseOf(player).gifts });

interface Stock {
  goods: Costs;
  /** When it was last counted. */
  counted: number;
}
const stocks = new WeakMap<City, Stock>();

/** Who is new begins with little. Whoever lived in a grown city has left his granary full: it feeds the alchemist. */
function firstGoods({ grown, owner }: City): Costs {
  if (isNew(owner)) return { nRice: 30000, nWood: 30000, nIron: 30000, nGold: 80000 };
  return { nRice: grown ? 2e7 : 100000, nWood: 100000, nIron: 100000, nGold: 2e6 };
}

/** The moments since another at which something ended that a city lives by: work on its farms and stores, a research, a book of heaven. */
const turnsOf = (player: Player, id: number, since: number): number[] =>
  [...buildingsOf(player, id).map(({ done }) => done), ...sciencesOf(player).map(({ end }) => end), ...effectsOf(player).values()].filter((end) => end > since && end < now()).sort((a, b) => a - b);

/** What a city has by now. Its stores take in no more than they hold; what came from elsewhere may lie before them. */
export function stockOf(player: Player, id: number): Costs {
  const city = cities.get(id);
  if (city?.owner !== player) return { nRice: 0, nWood: 0, nIron: 0, nGold: 0 };
  if (!stocks.has(city)) stocks.set(city, { goods: firstGoods(city), counted: now() });
  const stock = stocks.get(city)!;
  for (const turn of [...turnsOf(player, id, stock.counted), now()]) {
    const hours = (turn - stock.counted) / 3600;
    const room = storeOf(player, id, stock.counted);
    const output = outputOf(player, id, stock.counted);
    for (const good of GOODS) {
      const most = good === 'nGold' ? Infinity : Math.max(room, stock.goods[good]);
      stock.goods[good] = Math.min(stock.goods[good] + hours * output[good].total, most);
    }
    stock.counted = turn;
  }
  return stock.goods;
}

/** Which farm, shrine and science bring a good, the book of heaven that brings half as much again, and what an alliance studies for it. */
const SOURCES = { nRice: [0, 32, 2, C.PROP_LIANGSHITIANSHU, 'rice'], nWood: [1, 31, 3, C.PROP_MUCAITIANSHU, 'wood'], nIron: [2, 33, 5, C.PROP_TIEDINGTIANSHU, 'iron'] } as const;

/** By how many percent a city's ground raises what it brings: plains, lakes, hills, woods and sands, then the same in the north. */
const GROUNDS = {
  nRice: [0, 10, 20, -10, -10, -10, 30, 40, -20, -20, -20],
  nWood: [0, -10, -10, -10, 20, -10, -30, -20, -20, 40, -20],
  nIron: [0, 0, -10, 20, -10, -10, 0, -20, 40, -20, -20],
  nGold: [0, 0, 0, 0, 0, 20, 0, 0, 0, 0, 40],
} as const;

/** They know whether a city is another lord's captive. So many percent of what it brings are then left. */
export const captors = new Set<(city: number) => boolean>();
const SPARED = 80;

/** What a city brings in an hour, and from where. The altars of the beasts help every farm, and people work harder while their lord is there. */
export function outputOf(player: Player, city: number, moment?: number) {
  const altars = buildingsOf(player, city).reduce((sum, building) => sum + (building.type >= C.BUILDING_BAIHU ? usage(building, moment) : 0), 0);
  const terrain = terrainOf(city);
  const spared = [...captors].some((hold) => hold(city)) ? SPARED : 100;
  const from = (good: keyof typeof SOURCES) => {
    const [farm, shrine, science, book, lore] = SOURCES[good];
    const land = 1000 + usageOf(player, city, farm, moment);
    const [ground, built, known, shared] = [GROUNDS[good][terrain], usageOf(player, city, shrine, moment) + altars, knowledge(player, science, moment), allied(player, lore)].map((percent) => Math.floor((land * percent) / 100));
    const blessed = isRunning(player, book, moment) ? Math.floor(land / 2) : 0;
    const watched = player.isAway?.() === false ? Math.floor(land / 2) : 0;
    return { land, ground, built, known, shared, blessed, watched, total: Math.floor(((land + ground + built + known + shared + blessed + watched) * spared) / 100) };
  };
  const taxes = (rules.Global.tax_rate + usageOf(player, city, C.BUILDING_TAX, moment)) * (1 + (knowledge(player, 6, moment) + allied(player, 'taxes')) / 100) * (isRunning(player, C.PROP_HUANGJINTIANSHU, moment) ? 1.5 : 1);
  return { nRice: from('nRice'), nWood: from('nWood'), nIron: from('nIron'), nGold: { total: Math.floor((8 * peopleOf(player, city, moment).all * taxes * (1 + GROUNDS.nGold[terrain] / 100) * spared) / 10000) } };
}

const itemsOf = ({ nProp, nProp2 }: Price): { type: number; num: number }[] =>
  [nProp, nProp2].flatMap((item) => (item && item._ > 0 ? [{ type: item._, num: item.$.num }] : []));

/** Whether the player can pay a price, so many times. Goods are the main city's unless another is named. */
export function owns(player: Player, price: Price, city = citiesOf(player)[0].id, times = 1): boolean {
  const [purse, stock] = [purseOf(player), stockOf(player, city)];
  const enough = (has: number, cost = 0): boolean => cost * times >= 0 && has >= cost * times;
  return times > 0 && PURSE.every((kind) => enough(purse[kind], price[kind])) && GOODS.every((good) => enough(stock[good], price[good])) &&
    itemsOf(price).every(({ type, num }) => enough(bag(player).get(type) ?? 0, num));
}

/** Takes a price, all of it or nothing. */
export function spend(player: Player, price: Price, city?: number, times = 1): boolean {
  if (!owns(player, price, city, times)) return false;
  change(player, price, city, -times);
  for (const { type, num } of itemsOf(price)) take(player, type, num * times);
  return true;
}

/** Gives what a deed brings. Goods for a city that is no longer his come to his main city. */
export function earn(player: Player, gain: Price, city?: number, times = 1): void {
  change(player, gain, city, times);
  for (const kind of ['repute', 'points'] as const) if (gain[kind]) did(player, kind, gain[kind] * times);
  for (const { type, num } of itemsOf(gain)) give(player, type, num * times);
}

function change(player: Player, price: Price, city = 0, times: number): void {
  const [purse, stock] = [purseOf(player), stockOf(player, isOwn(player, city) ? city : citiesOf(player)[0].id)];
  for (const kind of PURSE) purse[kind] += (price[kind] ?? 0) * times;
  for (const good of GOODS) stock[good] += (price[good] ?? 0) * times;
}

/** Takes items out of the bag, and for those that are missing their price in ingots. */
export function takeOrBuy(player: Player, type: number, num = 1): boolean {
  const held = Math.min(bag(player).get(type) ?? 0, num);
  const price = find(rules.prop, 'nType', type)?.nPrice ?? 0;
  if (num > held && (!price || !spend(player, { ingots: price }, undefined, num - held))) return false;
  return !held || take(player, type, held);
}

/** Counts what may be done only so often a day. False when the day's share is used up. */
export function mayToday(player: Player, deed: string, most: number): boolean {
  const isFree = timesOf(player, deed, 'day') < most;
  if (isFree) did(player, deed);
  return isFree;
}

/** For a test that needs a rich lord: of everything more than he can spend, a city in which all stands, and the sciences for it. To be called before he enters. */
export function enrich(player: Player): void {
  player.logins = Math.max(player.logins, 9);
  citiesOf(player)[0].grown = true;
  // The governor-general resides where a shop was, so that his lord can found more cities.
  const shop = find(buildingsOf(player, citiesOf(player).at(-1)!.id), 'type', C.BUILDING_PRODUCEGROCERY);
  if (shop) shop.type = C.BUILDING_MULTICITY;
  earn(player, { ingots: 1e6, gifts: 1e6, points: 1e6, repute: 1e6 });
  for (const { id } of citiesOf(player)) earn(player, { nRice: 1e9, nWood: 1e9, nIron: 1e9, nGold: 1e9 }, id);
  for (const { nType, nHide, nSubKind } of rules.prop) if (!nHide && nSubKind !== 1 && !find(rules.unique_skill_condition, 'nPtype', nType)) give(player, nType, 1000);
  for (const science of sciencesOf(player)) science.nLevel = Math.max(science.nLevel, 9);
}
