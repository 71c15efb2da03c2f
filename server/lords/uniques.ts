import { nextId } from './estate.ts';
import { perPlayer, type Player } from '../world/player.ts';

export interface Unique {
  id: number;
  /** Who has it, 0 for the bag. */
  general: number;
  type: number;
  level: number;
}

/** The unique skills in a lord's bag. */
export const uniquesOf = perPlayer((): Unique[] => [3, 9, 15].map((type) => ({ id: nextId(), general: 0, type, level: 2 })), () => []);

export function gainUnique(player: Player, type: number): number {
  const id = nextId();
  uniquesOf(player).push({ id, general: 0, type, level: 1 });
  return id;
}
