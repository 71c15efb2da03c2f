import { ConstantGlobal as C } from './ConstantGlobal';

/** What a new alliance costs in gold. */
export const FOUNDING_GOLD = 100_000;

/** From so many farms on, calling the farmers takes an item. */
export const CALL_NEEDED = 10;

/** Seconds from a catch until the next line may go out. */
export const FISHING_REST = 100 * 60;

/** Seconds for which an order stands on the market. */
export const ORDER_LASTS = 72 * 3600;

/** The souls of his own kind that each star of a general takes, from the first on. */
export const STAR_SOULS: readonly number[] = [10, 25, 50, 100, 200, 350, 500, 650, 800, 1000];

/** The highest title of a princess. */
export const TOP_TITLE = 30;

/** The items that buy a city of the world peace, the shortest first. */
export const TRUCES: readonly number[] = [C.PROP_XIAOMIANZHAN, C.PROP_MIANZHANPAI, C.PROP_SHANGFANGBAOJIAN];

/** What carries a land of a level to another cell. */
export const carrierOf = (level: number): number => (level < 21 ? C.PROP_FEIXINGQI : C.PROP_FEIXINGBAO);

/** The skills that freeze whom they meet. */
export const ICE_SKILLS: readonly number[] = [65, 68];
