/*
 * Builds the ten steps of awakening, whose costs in gold, items and troops all grow with the
 * level.
 */
import { items, levels, round } from '../table.ts';

/**
 * Indexed by level - 1, so it needs one character for each of the ten levels.
 */
const steps = '一二三四五六七八九十';

export default levels(10, (nLevel) => ({
  nLevel,
  strName: `觉醒${steps[nLevel - 1]}阶`,
  strSName: `${steps[nLevel - 1]}阶`,
  nGold: round(5e6 * nLevel ** 1.8),
  nProp: items(227, 2 * nLevel),
  nArmNum: round(2000 * nLevel ** 1.3),
}));
