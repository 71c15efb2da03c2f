import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { cellId } from '../cities.ts';
import { find, take } from '../estate.ts';
import { perPlayer, type Player } from '../player.ts';
import { rivals } from '../rivals.ts';

const TRAPS: Record<number, number> = { 8907: 1, 8914: 2 };

/** Eight treasures stand in the pavilion; one has been carried off. */
export const treasuresOf = perPlayer(() => [8001, 8002, 8005, 8101, 8103, 8207, 8301, 8405].map((nType, i) => ({ nType, nNum: i ? 1 : 2, bLock: Number(i === 1) })), () => []);

/** What a lord's treasures raise of one kind, as in 3_5 of their rules. */
export const treasureGift = (player: Player, kind: number): number => treasuresOf(player).reduce((sum, { nType, nNum }) => {
  const [raised, value] = find(rules.prop, 'nType', nType)!.nOutput.split('_').map(Number);
  return sum + (raised === kind ? value * nNum : 0);
}, 0);

const [LOST, THIEF] = [8010, '董卓'];

/** The computer's lords hold a few treasures each; some nobody has found yet. */
const holders = (type: number): string[] => [...(type === LOST ? [THIEF] : []), ...rivals.filter((_, i) => (7 * type + 5 * i) % 61 === 0).map(({ name }) => name)];

export default {
  NET_COMM_TREASURE_INFO: (player) => ({ arr: treasuresOf(player), arr2: [{ nType: LOST, strThief: THIEF, pos: cellId(271, 318), nActType: 1 }] }),
  NET_COMM_TREASURE_LOCKON: (player, [, type, trap]) => {
    const treasure = find(treasuresOf(player), 'nType', type);
    if (!treasure || !take(player, trap)) return { nProp: type, nLocker: trap, nResult: -2 };
    treasure.bLock = TRAPS[trap] ?? 1;
    return { nProp: type, nLocker: trap, nResult: 1 };
  },
  NET_COMM_TREASURE_SEARCH: (player, [, type]) => (take(player, C.PROP_CHUANYINFU) ? { arr: holders(type) } : undefined),
} satisfies Answers;
