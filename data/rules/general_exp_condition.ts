import type { GeneralExpRule } from '../../src/rules/records/index.ts';
import { items, levels, noItem, round } from '../table.ts';

/** A general who trains learns one in two seconds. What a beginner has to learn is soon learnt. */
const experience = (level: number): number => round(6 * level ** 1.95 * Math.min(1, level / 15));

/** What it takes to reach a level. The item is the elixir that the level asks for, from level 30 on. */
export default levels(200, (nLevel): GeneralExpRule => ({
  nLevel,
  nExperience: experience(nLevel),
  nGold: round(30 * nLevel ** 2.2),
  nProp: nLevel > 30 && nLevel % 5 === 0 ? items(30, Math.ceil((nLevel - 30) / 20)) : noItem,
  nProp2: nLevel > 60 && nLevel % 10 === 0 ? items(31, Math.ceil((nLevel - 60) / 20)) : noItem,
  nTime: 2 * experience(nLevel),
  nArmnum: round(80 + 60 * nLevel ** 1.4),
  nArmlevel: 1 + Math.floor(nLevel / 6),
  nAssistArm: round(10 * nLevel ** 1.3),
}));
