import { perPlayer } from '../world/player.ts';

/** What a lord has himself; the goods lie in his cities. */
export interface Purse {
  ingots: number;
  /** Gift money. */
  gifts: number;
  points: number;
  repute: number;
}

/** Enough to try everything once. */
export const purseOf = perPlayer((): Purse => ({ ingots: 5000, gifts: 1000, points: 2000, repute: 100 }), () => ({ ingots: 500, gifts: 100, points: 0, repute: 0 }));
