/*
 * Reads and raises the level of a player's unison, paying for each step with items named by a rule
 * table.
 */
import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { find, take } from '../lords/estate.ts';
import { unisonOf } from '../war/morale.ts';

export default {
  NET_COMM_ATTACK_INFO: (player) => ({ nLevel: unisonOf(player).level }),
  NET_COMM_ATTACK_UPGRADE: (player) => {
    const attack = unisonOf(player);
    const step = find(rules.union_attack_upgrade, 'nLevel', attack.level + 1);
    // Without a rule for the next level the top is reached, and no item is taken.
    if (!step || !take(player, step.nPropType, step.nPropNum)) return { nResult: -1, nLevel: attack.level };
    attack.level++;
    return { nResult: 1, nLevel: attack.level, nPropType: step.nPropType, nPropNum: step.nPropNum };
  },
} satisfies Answers;
