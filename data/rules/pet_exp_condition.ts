/*
 * Thirty beast levels: the first takes no time or item, while level 16 asks six of item 121 and
 * one of 98.
 */
import { items, levels, noItem, round } from '../table.ts';
import type { SkillExpRule } from '../../src/rules/records/index.ts';

export default levels(30, (nLevel): SkillExpRule => ({
  nLevel,
  nRate: 15 + nLevel,
  nTime: 2 * (nLevel - 1),
  nGold: round(5000 * nLevel ** 2),
  nExperience: round(3600 * nLevel ** 2),
  nProp: nLevel > 1 ? items(121, Math.ceil(nLevel / 3)) : noItem,
  nProp2: nLevel > 15 ? items(98, nLevel - 15) : noItem,
}));
