import { refusalOf } from '../../src/modules/order/refusals.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { generalOf } from '../lords/estate.ts';
import { onSecond } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { turnAway, type Troop } from './contests.ts';

/** Those who wait for each contest, by its kind and level. */
const reservedOf = perPlayer(() => new Map<string, Troop>());
const contestAt = (kind: number, level: number): string => `${kind}/${level}`;

interface Contest {
  /** Why a lord can't wait for it with these generals, 0 if he can. */
  refuse(player: Player, ids: readonly number[], level: number): number;
  isOpen(time: number): boolean;
  /** They come in; or below 0 it tells why not. */
  enter(player: Player, troop: Troop, level: number): number;
}
/** The contests for which places can be reserved, by their kinds. */
const contests = new Map<number, Contest>();
export const admit = (kind: number, contest: Contest): void => void contests.set(kind, contest);

export const refuse = (player: Player, kind: number, level: number, ids: readonly number[]): number => contests.get(kind)?.refuse(player, ids, level) ?? -5;

export const isReserved = (player: Player, kind: number, level = 0): boolean => reservedOf(player).has(contestAt(kind, level));

/** Those who have waited for a contest are free, to enter it or to go home. */
export function release(player: Player, kind: number, level = 0): readonly number[] {
  const { ids } = reservedOf(player).get(contestAt(kind, level)) ?? { ids: [] };
  reservedOf(player).delete(contestAt(kind, level));
  for (const id of ids) Object.assign(generalOf(player, id) ?? {}, { nState: C.GEN_STATE_NOR });
  return ids;
}

/** Generals of his wait for a contest from now on, and enter it as soon as it is open, whether he looks or not. If they can't, he reads why. */
export function reserve(player: Player, kind: number, level: number, troop: Troop): void {
  for (const id of troop.ids) generalOf(player, id)!.nState = C.GEN_STATE_CAMPAIGN;
  reservedOf(player).set(contestAt(kind, level), troop);
  const { isOpen, enter } = contests.get(kind)!;
  const stop = onSecond((time) => {
    if (reservedOf(player).get(contestAt(kind, level)) !== troop) return stop();
    if (!isOpen(time)) return;
    stop();
    release(player, kind, level);
    const result = enter(player, troop, level);
    if (result <= 0) turnAway(player, kind, refusalOf(kind, result));
  });
}
