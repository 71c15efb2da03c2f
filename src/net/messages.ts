import type { Notice } from '../core/GEventDispatcher';
import type { NetCmd } from './NetCmd';

/** How one value travels. */
export interface Kind<V = unknown, N extends string = string> {
  /** `int('page')`: the value of a request that is said as `page`. A number for a name is the value itself. */
  <const N extends string>(name: N): Kind<V, N>;
  readonly type: number;
  readonly label?: N;
  readonly value?: V;
  /** A moment that the server names: it arrives on the server's clock, as `WorldTimer` keeps it. */
  readonly moment?: true;
}

const kind = <V, N extends string = string>(type: number, more: { label?: string; moment?: true } = {}): Kind<V, N> =>
  Object.assign((label: string) => kind<V>(type, { ...more, label }), { type, ...more }) as Kind<V, N>;

export const string = kind<string>(0);
export const short = kind<number>(1);
export const int = kind<number>(2);
export const float = kind<number>(3);
export const double = kind<number>(4);
/** All that is left of a reply, as text. */
export const rest = kind<string>(5);

/** Seconds since the epoch. */
export const moment = kind<number>(2, { moment: true });

/** Nearly every request begins with the player's id, and many go on with the current city's; nobody has to name them. */
export const user = int('user');
export const city = int('city');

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
  /** Nothing changes by it, so the player may touch as fast as he likes. */
  readonly asks?: true;
  readonly request?: Args;
  readonly reply?: Fields | Kind;
  /** The request that this reply can answer in place of its own. */
  readonly answers?: CommandName;
}

export const isKind = (value: Kind | Args | Fields): value is Kind => typeof value === 'function';

export type CommandName = keyof typeof NetCmd;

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

/** What need not be said: the player, his current city, his lock password. */
type Implied = 'user' | 'city' | 'password';
type Elements<G> = G extends readonly [Kind<infer V>] ? V[] : G extends Args ? { [A in Named<G> as A[0]]: A[1] }[] : never;
/** The names of a request's values with their types. A count has the name of its list. */
type Named<A> = A extends readonly [infer F, infer G, ...infer R]
  ? F extends Kind<infer V, infer N>
    ? G extends Args
      ? [N, Elements<G>] | Named<R>
      : [N, V] | Named<[G, ...R]>
    : never
  : A extends readonly [Kind<infer V, infer N>]
    ? [N, V]
    : never;
type Said<P extends [string, unknown]> = { [Q in P as Q[0] extends `${number}` | Implied ? never : Q[0]]: Q[1] } & { [Q in P as Q[0] extends Implied ? Q[0] : never]?: Q[1] };
/** What a request is asked with: its values by their names, in any order. */
export type Asked<C> = Said<Named<Part<C, 'request'>>>;
/** What was asked, as far as it is known: nothing where a reply came by itself. */
export type Sent<C> = { [Q in Named<Part<C, 'request'>> as Q[0] extends `${number}` ? never : Q[0]]?: Q[1] };
/** What a server reads of a request. It knows by itself who asks. */
export type Heard<C> = Required<Omit<Sent<C>, 'user'>>;

type AskedOf<M> = { [N in keyof M]: M[N] extends { readonly request: Args } ? N : never }[keyof M];
/** The messages by which something can be asked. */
export type RequestName = Extract<{ [M in keyof Messages]: AskedOf<Messages[M]> }[keyof Messages], string>;
/** The messages that can be asked with such values, where a table tells which one. */
export type RequestWith<V> = { [N in RequestName]: V extends Asked<N> ? N : never }[RequestName];
/** What goes along with a request. One that is chosen only while the client runs takes anything. */
export type Values<N extends RequestName> = RequestName extends N ? [values?: any] : object extends Asked<N> ? [values?: Asked<N>] : [values: Asked<N>];
/** Who has a say in requests before they leave: `BaseMediator.check`. */
export type Guards = { [N in RequestName]?: (asked: Asked<N>, go: () => void) => boolean | void };

/** The name under which a request is noticed by whoever listens. */
export const request = <N extends RequestName>(name: N): Notice<[asked: Asked<N>]> => `${name}_REQUEST` as Notice<[asked: Asked<N>]>;

type NoticesOf<M> = { readonly [N in AskedOf<M> & string as `${N}_REQUEST`]: Notice<[asked: Asked<N>]> };
/** A module's table of events extends these: `NET_COMM_X_REQUEST` for each message X by which something can be asked. */
export const noticesOf = <M extends object>(messages: M): (new () => object) & NoticesOf<M> =>
  Object.assign(class {}, Object.fromEntries(Object.keys(messages).map((name) => [`${name}_REQUEST`, request(name as RequestName)]))) as never;

/** What a request carries, by the name or the number of its command: nothing, unless a module defines it. */
export type Request<C> = number extends C ? unknown[] : [Part<C, 'request'>] extends [never] ? [] : ValuesOf<Part<C, 'request'>>;
/** The record that a reply is read into, by the name or the number of its command. */
export type Reply<C> = number extends C ? any : [Part<C, 'reply'>] extends [never] ? Record<string, never> : RecordOf<Part<C, 'reply'>>;
