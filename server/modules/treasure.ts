import type { Answers } from '../answers.ts';
import { cellId } from '../cities.ts';
import { find, take } from '../estate.ts';
import { perPlayer } from '../player.ts';

const TRAPS: Record<number, number> = { 8907: 1, 8914: 2 };

/** Eight treasures stand in the pavilion; one has been carried off. */
export const treasuresOf = perPlayer(() => [8001, 8002, 8005, 8101, 8103, 8207, 8301, 8405].map((nType, i) => ({ nType, nNum: i ? 1 : 2, bLock: Number(i === 1) })));

export default {
  NET_COMM_TREASURE_INFO: (player) => ({ arr: treasuresOf(player), arr2: [{ nType: 8010, strThief: '董卓', pos: cellId(271, 318), nActType: 1 }] }),
  NET_COMM_TREASURE_LOCKON: (player, [, type, trap]) => {
    const treasure = find(treasuresOf(player), 'nType', type);
    if (!treasure || !take(player, trap)) return { nProp: type, nLocker: trap, nResult: -2 };
    treasure.bLock = TRAPS[trap] ?? 1;
    return { nProp: type, nLocker: trap, nResult: 1 };
  },
  NET_COMM_TREASURE_SEARCH: (player) => {
    take(player, 43);
    return { arr: ['董卓', '袁术', '刘表'] };
  },
} satisfies Answers;
