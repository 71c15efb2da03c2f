import { today } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';

export type Span = 'ever' | 'month' | 'day';

/** The present day or month, by which its deeds are counted. */
export const current = (span: Span): string => today().slice(0, { ever: 0, month: 7, day: 10 }[span]);

const deedsOf = perPlayer(() => new Map<string, number>());
const keyOf = (deed: string, span: Span): string => `${deed}/${current(span)}`;

/** Counts what a lord has done, for his quests: `did(player, 'beat 3')`, `did(player, 'enlist 1', 50)`. */
export function did(player: Player, deed: string, times = 1): void {
  for (const span of ['ever', 'month', 'day'] as const) deedsOf(player).set(keyOf(deed, span), timesOf(player, deed, span) + times);
}

export const timesOf = (player: Player, deed: string, span: Span = 'ever'): number => deedsOf(player).get(keyOf(deed, span)) ?? 0;
