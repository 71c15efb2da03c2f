import type { EquipUpgradeRule } from '../../src/rules/records/index.ts';
import { levels, round } from '../table.ts';

/** The entry of the level to be reached; a piece starts at level 1 and its bonus multiplies all of this. */
export default levels(72, (nLevel): EquipUpgradeRule => ({
  nLevel,
  nGold: round(60 * nLevel ** 1.7),
  nExp: round(20 * nLevel ** 1.6),
  fModulus: Math.round(2 + nLevel) / 10,
  nPropType: 9,
}));
