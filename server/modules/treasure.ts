/*
 * Shows a lord his treasures, sets traps on them, and searches for the other lords who hold a
 * given type.
 */
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { find, take } from '../lords/estate.ts';
import { holdersOf, treasuresOf } from '../lords/treasures.ts';

/**
 * The value becomes the treasure's bLock.
 */
const TRAPS: Record<number, number> = { [C.PROP_JIGUAN]: 1, [C.PROP_SHUANGCHONGJIGUAN]: 2 };

export default {
  NET_COMM_TREASURE_INFO: (player) => ({ arr: treasuresOf(player) }),
  NET_COMM_TREASURE_LOCKON: (player, { type, lock: trap }) => {
    const treasure = find(treasuresOf(player), 'nType', type);
    // The trap is used up only after the treasure has been found.
    if (!treasure || !take(player, trap)) return { nProp: type, nLocker: trap, nResult: -2 };
    treasure.bLock = TRAPS[trap] ?? 1;
    return { nProp: type, nLocker: trap, nResult: 1 };
  },
  // Each search uses up one item; without it there is no answer.
  NET_COMM_TREASURE_SEARCH: (player, { type }, accounts) => (take(player, C.PROP_CHUANYINFU) ? { arr: holdersOf(type, accounts.lords.filter((other) => other !== player)) } : undefined),
} satisfies Answers;
