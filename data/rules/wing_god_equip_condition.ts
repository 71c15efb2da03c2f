/*
 * Prices forty levels in wood, time and item 9; from level 35 on the time stays at two days.
 */
import { days, items, levels, round } from '../table.ts';

export default levels(40, (nLevel) => ({
  nLevel,
  nRice: 0,
  nWood: round(4000 * nLevel ** 1.6),
  nIron: 0,
  nGold: 0,
  nTime: Math.min(round(600 * nLevel ** 1.6), 2 * days),
  nProp: items(9, 2 * nLevel),
}));
