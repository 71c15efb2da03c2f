import { ConstantGlobal as C } from '../../rules/ConstantGlobal';

const BY_COUNT = [C.ADJUTANT_NEEYGBH1, C.ADJUTANT_NEEYGBH2, C.ADJUTANT_NEEYGBH3, C.ADJUTANT_NEEYGBH4, C.ADJUTANT_NEEYGBH5];
const BY_TYPE = [C.ADJUTANT_TYPE_NEEYGBH1, C.ADJUTANT_TYPE_NEEYGBH2, C.ADJUTANT_TYPE_NEEYGBH3, C.ADJUTANT_TYPE_NEEYGBH4, C.ADJUTANT_TYPE_NEEYGBH5];

/** The items that open an adjutant's slot of a type, from 1 to 5, when so many are open already. */
export const openingCost = (open: number, slotType: number): number => (BY_COUNT[open] ?? 0) + BY_TYPE[slotType - 1];
