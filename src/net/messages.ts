import type { NetCmd } from './NetCmd';

/** How one value travels. */
export interface Kind<V = unknown> {
  /** `int('page')` is `int`: the name of a request's value is for people. */
  (name: string): Kind<V>;
  readonly type: number;
  readonly value?: V;
}

function kind<V>(type: number): Kind<V> {
  const self = Object.assign((_name: string) => self, { type }) as Kind<V>;
  return self;
}

export const string = kind<string>(0);
export const short = kind<number>(1);
export const int = kind<number>(2);
export const float = kind<number>(3);
export const double = kind<number>(4);
/** All that is left of a reply, as text. */
export const rest = kind<string>(5);

/** Nearly every request begins with the player's id, and many go on with the current city's. */
export const user = int;
export const city = int;

/** A counted list: of records, or of plain values when it is given a kind. */
export interface List<I = Kind | Fields, C extends string = string> {
  readonly items: I;
  readonly count?: C;
}

/** `count` is the name under which the record also holds the list's length, where somebody reads it. */
export const list = <const I extends Kind | Fields, C extends string = string>(items: I, count?: C): List<I, C> => ({ items, count });

/** What the codec's special readers answer. */
export interface Readers {
  fun532_1: number[];
  fun532_2: number;
}

/** A field that one of the codec's special readers reads, by the value of an earlier field of the record. */
export interface Special<R extends keyof Readers = keyof Readers> {
  readonly fun: R;
  readonly data: string;
}
export const special = <R extends keyof Readers>(fun: R, data: string): Special<R> => ({ fun, data });

/** A record's fields in the order in which they travel. */
export interface Fields {
  readonly [name: string]: Kind | List | Special;
}

/** A request's values in their order; a list within stands for a group that repeats as often as the value before it says. */
export type Args = readonly (Kind | Args)[];

/** A reply is a record; some are one plain value. */
export interface Message {
  readonly request?: Args;
  readonly reply?: Fields | Kind;
}

export type CommandName = Exclude<keyof typeof NetCmd, 'prototype'>;

/** The messages of one module by the names of their commands. */
export const messages = <const M extends { readonly [name in CommandName | number]?: Message }>(definitions: M): M => definitions;

/** Every module enters its messages here, so that `send` and the listeners of replies know their types. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface Messages {}

type ValueOf<F> =
  F extends Kind<infer V> ? V
  : F extends List<infer I> ? RecordOf<I>[]
  : F extends Special<infer R> ? Readers[R]
  : never;
type CountsOf<F> = { [K in keyof F]: F[K] extends List<any, infer C> ? (string extends C ? never : C) : never }[keyof F];
/** What a reply, or an entry of a list, is read into. */
export type RecordOf<F> = F extends Kind<infer V> ? V : { [K in keyof F | CountsOf<F>]: K extends keyof F ? ValueOf<F[K]> : number };
export type ValuesOf<A> = { -readonly [I in keyof A]: A[I] extends Kind<infer V> ? V : A[I] extends Args ? ValuesOf<A[I]>[number][] : never };

type Names = { [N in CommandName as (typeof NetCmd)[N]]: N };
type NameOf<C> = C extends keyof Names ? Names[C] : C;
type Defined<N> = { [M in keyof Messages]: N extends keyof Messages[M] ? Messages[M][N] : never }[keyof Messages];
type Part<C, P extends keyof Message> = Defined<NameOf<C>> extends infer M ? (M extends { readonly [K in P]: infer F } ? F : never) : never;

/** What a request carries, by the name or the number of its command: nothing, unless a module defines it. */
export type Request<C> = number extends C ? unknown[] : [Part<C, 'request'>] extends [never] ? [] : ValuesOf<Part<C, 'request'>>;
/** The record that a reply is read into, by the name or the number of its command. */
export type Reply<C> = number extends C ? any : [Part<C, 'reply'>] extends [never] ? Record<string, never> : RecordOf<Part<C, 'reply'>>;
