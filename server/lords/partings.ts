import type { Player } from '../world/player.ts';
import { harnessOf } from './harness.ts';
import { dismount, horsesOf } from './horses.ts';
import { wingsOf } from './wings.ts';

/** Whoever leaves his lord leaves him his horses and his wing. */
export function strip(player: Player, general: number): void {
  for (const horse of horsesOf(player)) if (horse.nGenId === general) dismount(horse);
  for (const wing of wingsOf(player)) if (wing.nGenId === general) wing.nGenId = -1;
}

/** A horse goes without its gear. */
export function loseHorse(player: Player, id: number): boolean {
  const at = horsesOf(player).findIndex(({ nId }) => nId === id);
  if (at < 0) return false;
  for (const piece of harnessOf(player)) if (piece.nTieGen === id) piece.nTieGen = -1;
  for (const piece of wingsOf(player)) if (piece.nHorseId === id) piece.nHorseId = -1;
  horsesOf(player).splice(at, 1);
  return true;
}
