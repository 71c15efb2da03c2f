import type { CommandName, Reply } from '../../src/net/messages.ts';
import { today } from './clock.ts';

/** A reply as the server gives it: what it leaves out is empty, and lists count themselves. */
export type Given<N> = Part<Reply<N>>;
type Part<T> = T extends readonly (infer I)[] ? readonly Part<I>[] : T extends object ? { [K in keyof T]?: Part<T[K]> } : T;

/** Where somebody plays: a tab, or a phone. */
export interface Page {
  /** He has closed it, or it has lost its line. */
  isGone(): boolean;
  /** It has long been silent: nobody looks at it, though it may wake up. */
  isAsleep?(): boolean;
  /** Sends a message to this page alone. */
  push<N extends CommandName>(command: N, reply: Given<N>): void;
}

/** What every module may need to know of a player. */
export interface Player {
  readonly id: number;
  readonly account: string;
  nickname: string;
  /** The name that the first city was given. */
  readonly cityname: string;
  picture: number;
  sex: number;
  /** 0 once he has left his adjutants out of his battles. */
  adjutants?: number;
  readonly province: number;
  /** The type of the general he began with. */
  readonly firstGeneral: number;
  readonly created: number;
  logins: number;
  /** The page on which he has asked for something last. */
  page?: Page;
  /** Whether he plays at an address. */
  isAt?(address?: string): boolean;
  /** He has lost the line, or has gone. */
  isAway?(): boolean;
  /** Sends a message that nobody asked for to all pages that he has open; while he is away, nothing. */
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

/** They hear of everybody who logs in: what he was in the middle of goes on without him. */
export const arrivals = new Set<(player: Player) => void>();

/** They hear of each lord who takes another name, and who may know him by the old one: all lords. */
export const renames = new Set<(from: string, to: string, lords: readonly Player[]) => void>();

/** Entries that name lords, under a key, keep up with their new names. */
export function follow<K extends string>(key: K, entries: (lords: readonly Player[]) => Iterable<Record<K, string>>): void {
  renames.add((from, to, lords) => {
    for (const entry of entries(lords)) if (entry[key] === from) Object.assign(entry, { [key]: to });
  });
}

const known = new WeakMap<Player, boolean>();

/**
 * Whether a player began here from nothing. Who had been here more than once by then owns what others gather in weeks:
 * only tests bring such lords, by `logins`. What a newcomer has is the second half of a `perPlayer`.
 */
export function isNew(player: Player): boolean {
  if (!known.has(player)) known.set(player, player.logins < 2);
  return known.get(player)!;
}

/** Like `perPlayer`, but made anew on every new day. */
export function perDay<T>(make: (player: Player) => T): (player: Player) => T {
  const latest = perPlayer((player) => ({ day: today(), state: make(player) }));
  return (player) => {
    const held = latest(player);
    if (held.day !== today()) Object.assign(held, { day: today(), state: make(player) });
    return held.state;
  };
}
