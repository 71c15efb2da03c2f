import type { CommandName } from '../src/net/messages.ts';
import type { Given } from './answers.ts';

/** What the role creation chose, and what every module needs to know of a player. */
export interface Player {
  readonly id: number;
  readonly account: string;
  nickname: string;
  picture: number;
  sex: number;
  logins: number;
  /** Sends a message that nobody asked for. */
  push<N extends CommandName>(command: N, reply: Given<N>): void;
}

/** What one module keeps of each player, made when it is first asked for. */
export function perPlayer<T>(make: (player: Player) => T): (player: Player) => T {
  const all = new Map<number, T>();
  return (player) => {
    if (!all.has(player.id)) all.set(player.id, make(player));
    return all.get(player.id)!;
  };
}

/** The server's time in seconds. */
export const now = (): number => Math.floor(Date.now() / 1000);
