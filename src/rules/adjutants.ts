import { ConstantGlobal as C } from './ConstantGlobal';

/** By the attribute of the slot: the share of his own that an adjutant gives, and of what he has more of it than his main general, in percent. */
const SHARES = [
  [C.FORCEADJUTANT_ADDED, C.FORCEADJUTANT_EXTRA], [C.BOOKADJUTANT_ADDED, C.BOOKADJUTANT_EXTRA], [C.GROCERYADJUTANT_ADDED, C.GROCERYADJUTANT_EXTRA],
  [C.ARMORADJUTANT_ADDED, C.ARMORADJUTANT_EXTRA], [C.SHOESADJUTANT_ADDED, C.SHOESADJUTANT_EXTRA],
].map((shares) => shares.map((share) => Math.round(100 * share)));

/** What an adjutant adds to an attribute, counted from 0. Force is compared with its fraction, everything else without. */
export function adjutantGift(attribute: number, own: number, main: number): number {
  const [share, extra] = SHARES[attribute];
  const lead = own - (attribute ? Math.trunc(main) : main);
  return Math.trunc((own * share) / 100) + Math.max(Math.trunc((lead * extra) / 100), 0);
}

const BY_COUNT = [C.ADJUTANT_NEEYGBH1, C.ADJUTANT_NEEYGBH2, C.ADJUTANT_NEEYGBH3, C.ADJUTANT_NEEYGBH4, C.ADJUTANT_NEEYGBH5];
const BY_TYPE = [C.ADJUTANT_TYPE_NEEYGBH1, C.ADJUTANT_TYPE_NEEYGBH2, C.ADJUTANT_TYPE_NEEYGBH3, C.ADJUTANT_TYPE_NEEYGBH4, C.ADJUTANT_TYPE_NEEYGBH5];

/** The items that open an adjutant's slot of a type, from 1 to 5, when so many are open already. */
export const openingCost = (open: number, slotType: number): number => (BY_COUNT[open] ?? 0) + BY_TYPE[slotType - 1];
