import type { CommandName } from '../src/net/messages.ts';
import type { Given } from './answers.ts';

/** What every module may need to know of a player. */
export interface Player {
  readonly id: number;
  readonly account: string;
  nickname: string;
  /** The name that the first city was given. */
  readonly cityname: string;
  picture: number;
  sex: number;
  readonly province: number;
  /** The type of the general he began with. */
  readonly firstGeneral: number;
  logins: number;
  /** From where he plays; nowhere while he has not logged in. */
  address?: string;
  /** Sends a message that the client did not ask for; while he is away, nothing. */
  push<N extends CommandName>(command: N, reply: Given<N>): void;
}

/** What one module keeps of each player, made when it is first asked for. */
export function perPlayer<T>(make: (player: Player) => T): (player: Player) => T {
  const all = new WeakMap<Player, T>();
  return (player) => {
    if (!all.has(player)) all.set(player, make(player));
    return all.get(player)!;
  };
}

let ahead = 0;

/** The server's time in seconds. */
export const now = (): number => Math.floor(Date.now() / 1000) + ahead;

/** Lets time pass that a test will not wait for. */
export const passTime = (seconds: number): void => void (ahead += seconds);

/** Does something after so many seconds; none: after what is being done now. */
export const later = (seconds: number, deed: () => void): void => void setTimeout(deed, 1000 * seconds).unref();
