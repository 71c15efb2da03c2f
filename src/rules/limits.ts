import { ConstantGlobal as C } from './ConstantGlobal';

/** What a new alliance costs in gold. */
export const FOUNDING_GOLD = 100_000;

/** From so many farms on, calling the farmers takes an item. */
export const CALL_NEEDED = 10;

/** Lines a day, and seconds from a catch until the next may go out. */
export const FISHING_TIMES = 3;
export const FISHING_REST = 100 * 60;

/** Seconds for which an order stands on the market. */
export const ORDER_LASTS = 72 * 3600;

/** The souls of his own kind that each star of a general takes, from the first on. */
export const STAR_SOULS: readonly number[] = [10, 25, 50, 100, 200, 350, 500, 650, 800, 1000];

/** The most princesses of a household, and the highest title of one. */
export const MOST_PRINCESSES = 24;
export const TOP_TITLE = 30;
/** The jewels that make them happy have the numbers from here on. */
export const FIRST_JEWEL = 401;

/** The days for which a newcomer is protected. */
export const NEWCOMER_DAYS = 10;

/** The building teams that found a king city, and so many of an item are enough for any of its grades. */
export const KING_CITY_TEAMS = 50;
export const KING_CITY_ITEMS = 50;

/** The servers' numbers of the first floor of the tower and of the first level of the temple. */
export const FIRST_FLOOR = 2000;
export const FIRST_GOD = 1500;
/** So strong does each of those who stand in the temple fight, from the first on. */
export const godLevel = (place: number): number => Math.min(5 + 5 * place, 100);

/** The items that buy a city of the world peace, the shortest first. */
export const TRUCES: readonly number[] = [C.PROP_XIAOMIANZHAN, C.PROP_MIANZHANPAI, C.PROP_SHANGFANGBAOJIAN];

/** So many buildings can be under way in a city at once, besides those that a golden card allows. */
export const teamsFor = (prefecture: number, isHelped: boolean): number => 3 + Math.floor(prefecture / 10) + (isHelped ? 3 : 0);

/** The most wild places, and the most cities of other lords, that a lord can hold; golden cards raise it. */
export function mostLands(hasCard: (card: number) => boolean): readonly [wild: number, cities: number] {
  if (hasCard(C.PROP_JINYUEKA)) return [200, 100];
  return hasCard(C.PROP_JINZHOUKA) || hasCard(C.PROP_JINNIANKA) ? [150, 50] : [100, 25];
}

/** What carries a land of a level to another cell. */
export const carrierOf = (level: number): number => (level < 21 ? C.PROP_FEIXINGQI : C.PROP_FEIXINGBAO);

/** What a city of the world gives, a soul tower gives twice, and a sky tower three times. */
export const towerFactor = (kind: number): number => ({ 1: 2, 2: 3 })[kind] ?? 1;

/** The skills that freeze whom they meet. */
export const ICE_SKILLS: readonly number[] = [65, 68];

/** The stocks of a city, by the numbers under which beaten enemies leave them and the cities of the realm yield them. */
export const STOCKS: Readonly<Record<number, 'nRice' | 'nWood' | 'nIron' | 'nGold'>> = {
  [C.PROP_LIANGSHIBAO]: 'nRice', [C.PROP_MUCAIBAO]: 'nWood', [C.PROP_TIEDINGBAO]: 'nIron', [C.PROP_HUANGJINBAO]: 'nGold',
};

/** With these words a lord calls for company: his allies read them at once, wherever they are. */
export const CALL = '尚缺人手，速来相助！';
