/*
 * Prices twenty levels, gold and experience growing with the square of the level.
 */
import { items, levels, noItem, round } from '../table.ts';
import type { SkillExpRule } from '../../src/rules/records/index.ts';

/**
 * Level 8 takes two of item 7038 and level 16 four of 7039; item 98 joins at level 11, one more
 * with each level.
 */
export default levels(20, (nLevel): SkillExpRule => ({
  nLevel,
  nRate: 20 + 2 * nLevel,
  nTime: 2 * (nLevel - 1),
  nGold: round(4000 * nLevel ** 2),
  nExperience: round(3000 * nLevel ** 2),
  nProp: nLevel > 1 ? items(7037 + Math.min(2, Math.floor(nLevel / 8)), Math.ceil(nLevel / 4)) : noItem,
  nProp2: nLevel > 10 ? items(98, nLevel - 10) : noItem,
}));
