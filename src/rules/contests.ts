import { ConstantGlobal as C } from './ConstantGlobal';

/** Lords can sign up for a contest for so many seconds; the doors close a little earlier. */
export const SIGN_UP = 600;
export const DOORS_CLOSE = SIGN_UP - 2;

/** The contest that takes lords in at a second of the day, as long as its doors are open, or else the next one. They come in the order of their hours. */
export function coming<C extends { nOpen: number; nBegin: number }>(contests: readonly (C | undefined)[], second: number, closes = DOORS_CLOSE): C | undefined {
  const held = contests.filter((contest) => Number(contest?.nOpen) === 1);
  return held.find((contest) => second < contest!.nBegin * 3600 + closes) ?? held[0];
}

/** So many fight on each side of the tournament. */
export const TOURNAMENT_PLACES = 20;
/** What the tournament takes from a lord who has no order left. */
export const TOURNAMENT_GOLD = 1_000_000;
/** What its places win, each up to a rank. */
const AWARDS = [[5, C.PROP_SJLZ], [10, C.PROP_LIANHUASHI], [20, C.PROP_JINLIHE], [30, C.PROP_LANLIHE], [40, C.PROP_HONGLIHE]] as const;
export const tournamentAward = (rank: number): number | undefined => AWARDS.find(([last]) => rank <= last)?.[1];
