/*
 * Prices twenty levels; the first needs no item, the second four of item 9.
 */
import { items, levels, noItem, round } from '../table.ts';

export default levels(20, (nLevel) => ({
  nLevel,
  nGold: round(2e5 * nLevel ** 1.8),
  nExperience: round(5000 * nLevel ** 2),
  nProp: nLevel > 1 ? items(9, 2 * nLevel) : noItem,
}));
