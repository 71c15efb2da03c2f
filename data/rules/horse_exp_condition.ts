/*
 * Builds the sixty training levels of a horse, with rising costs and speed and a time capped at
 * two days.
 */
import { days, items, levels, noItem, round } from '../table.ts';

/**
 * Items are asked for at every fifth level from 15 on: two at 15 and 20, six at 60. Speed runs
 * from 105 to 400.
 */
export default levels(60, (nLevel) => ({
  nLevel,
  nRice: round(1200 * nLevel ** 1.4),
  nGold: round(300 * nLevel ** 1.4),
  nTime: Math.min(round(120 * nLevel ** 1.7), 2 * days),
  nProp: nLevel > 10 && nLevel % 5 === 0 ? items(92, Math.ceil(nLevel / 10)) : noItem,
  nSpeed: 100 + 5 * nLevel,
}));
