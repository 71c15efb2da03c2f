/*
 * Gives each beast one strong stat, keyed by the same item number that its summoning rule names as
 * skill.
 */
import type { RuleRecords } from '../../src/rules/records/index.ts';
import { beasts } from '../beasts.ts';
import { beastItem } from './pet_condition.ts';

const stats = ['nForces', 'nWit', 'nPower', 'nCommand', 'nSpeed'] as const;

/**
 * Number 7 leaves 2 over 5, so nPower gets 3 and the rest 1; an immortal doubles both.
 */
export default beasts.map((beast): RuleRecords['pet_skill'] => ({
  nType: beastItem(beast),
  strName: beast.name,
  nTopLv: beast.immortal ? 30 : 20,
  fUpgrade: (beast.immortal ? 3 : 1) + (beast.plain % 10) / 10,
  ...(Object.fromEntries(stats.map((stat, i) => [stat, (i === beast.number % 5 ? 3 : 1) * (beast.immortal ? 2 : 1)])) as Record<(typeof stats)[number], number>),
}));
