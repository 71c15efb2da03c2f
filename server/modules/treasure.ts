import { cellId } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { find, take } from '../lords/estate.ts';
import { treasuresOf } from '../lords/treasures.ts';
import { rivals } from '../world/rivals.ts';

const TRAPS: Record<number, number> = { [C.PROP_JIGUAN]: 1, [C.PROP_SHUANGCHONGJIGUAN]: 2 };

const [LOST, THIEF] = [8010, '董卓'];

/** The computer's lords hold a few treasures each; some nobody has found yet. */
const holders = (type: number): string[] => [...(type === LOST ? [THIEF] : []), ...rivals.filter((_, i) => (7 * type + 5 * i) % 61 === 0).map(({ name }) => name)];

export default {
  NET_COMM_TREASURE_INFO: (player) => ({ arr: treasuresOf(player), arr2: [{ nType: LOST, strThief: THIEF, pos: cellId(271, 318), nActType: 1 }] }),
  NET_COMM_TREASURE_LOCKON: (player, { type, lock: trap }) => {
    const treasure = find(treasuresOf(player), 'nType', type);
    if (!treasure || !take(player, trap)) return { nProp: type, nLocker: trap, nResult: -2 };
    treasure.bLock = TRAPS[trap] ?? 1;
    return { nProp: type, nLocker: trap, nResult: 1 };
  },
  NET_COMM_TREASURE_SEARCH: (player, { type }) => (take(player, C.PROP_CHUANYINFU) ? { arr: holders(type) } : undefined),
} satisfies Answers;
