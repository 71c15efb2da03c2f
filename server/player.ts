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
  /** 1 while his adjutants fight along. */
  adjutants?: number;
  readonly province: number;
  /** The type of the general he began with. */
  readonly firstGeneral: number;
  readonly created: number;
  logins: number;
  /** From where he plays; nowhere while he has not logged in. */
  address?: string;
  /** Sends a message that the client did not ask for; while he is away, nothing. */
  push<N extends CommandName>(command: N, reply: Given<N>): void;
}

/** What one module keeps of each player, made when it is first asked for. Who is new begins with less, where `small` says so. */
export function perPlayer<T>(make: (player: Player) => T, small = make): (player: Player) => T {
  const all = new WeakMap<Player, T>();
  return (player) => {
    if (!all.has(player)) all.set(player, (isNew(player) ? small : make)(player));
    return all.get(player)!;
  };
}

const known = new WeakMap<Player, boolean>();

/** Whether a player began here from nothing. Who had been here more than once by then owns what others gather in weeks. */
export function isNew(player: Player): boolean {
  if (!known.has(player)) known.set(player, player.logins < 2);
  return known.get(player)!;
}

let ahead = 0;

/** The server's time in seconds. */
export const now = (): number => Math.floor(Date.now() / 1000) + ahead;

/** The server's date, as "2026-01-31". */
export const today = (): string => new Date(1000 * now()).toLocaleDateString('sv');

/** Like `perPlayer`, but made anew on every new day. */
export function perDay<T>(make: (player: Player) => T): (player: Player) => T {
  const latest = perPlayer((player) => ({ day: today(), state: make(player) }));
  return (player) => {
    const held = latest(player);
    if (held.day !== today()) Object.assign(held, { day: today(), state: make(player) });
    return held.state;
  };
}

const hearers = new Set<(now: number) => void>();
let heard = 0;

/** Calls back once in every second of the server's clock, those that a test lets pass included. Gives a function that ends it. */
export function onSecond(hear: (now: number) => void): () => void {
  if (!hearers.size) heard = now();
  hearers.add(hear);
  return () => void hearers.delete(hear);
}

function tick(): void {
  while (hearers.size && heard < now()) {
    heard++;
    for (const hear of [...hearers]) hear(heard);
  }
}
setInterval(tick, 1000).unref();

/** Lets time pass that a test will not wait for. */
export function passTime(seconds: number): void {
  if (!hearers.size) return void (ahead += seconds);
  for (let i = 0; i < seconds; i++) {
    ahead++;
    tick();
  }
}

/** Does something after so many seconds; none: after what is being done now. */
export const later = (seconds: number, deed: () => void): void => void setTimeout(deed, 1000 * seconds).unref();
