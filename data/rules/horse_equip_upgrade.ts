/*
 * Builds the twenty upgrade levels of horse equipment, with costs rising faster than the bonus.
 */
import type { EquipUpgradeRule } from '../../src/rules/records/index.ts';
import { levels, round } from '../table.ts';

/**
 * The modulus rises by 0.3 a level, from 0.3 to 6; rounding before the division keeps it to one
 * decimal.
 */
export default levels(20, (nLevel): EquipUpgradeRule => ({
  nLevel,
  nGold: round(200 * nLevel ** 1.8),
  nExp: round(60 * nLevel ** 1.8),
  fModulus: Math.round(3 * nLevel) / 10,
  nPropType: 9,
}));
