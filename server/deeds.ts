import { perPlayer, type Player } from './player.ts';

const deedsOf = perPlayer(() => new Map<string, number>());

/** Counts what a lord has done, for his quests: `did(player, 'beat 3')`, `did(player, 'enlist 1', 50)`. */
export const did = (player: Player, deed: string, times = 1): void => void deedsOf(player).set(deed, timesOf(player, deed) + times);

export const timesOf = (player: Player, deed: string): number => deedsOf(player).get(deed) ?? 0;
