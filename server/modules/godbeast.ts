/*
 * Lists a player's god beasts and raises one by a level at a time for the item and number that its
 * step asks for. Levels live in `beastsOf`, where an absent kind counts as 0.
 */
import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { take } from '../lords/estate.ts';
import { beastsOf } from '../war/morale.ts';

export default {
  NET_COMM_GOD_BEAST_INFO: (player) => ({ arr: [...beastsOf(player)].map(([nKind, nLevel]) => ({ nKind, nLevel })) }),
  NET_COMM_GOD_BEAST_UPGRADE: (player, { kind }) => {
    const level = beastsOf(player).get(kind) ?? 0;
    // A kind not yet held looks for the row of level 1; past the last row nothing is found and
    // nothing is taken.
    const step = rules.god_beast_condition.find((rule) => rule.nKind === kind && rule.nLevel === level + 1);
    if (!step || !take(player, step.nPropType, step.nPropNum)) return { nResult: -1, nKind: kind, nLevel: level };
    beastsOf(player).set(kind, level + 1);
    return { nResult: 1, nKind: kind, nLevel: level + 1, nPropType: step.nPropType, nPropNum: step.nPropNum };
  },
} satisfies Answers;
