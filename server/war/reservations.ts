import { refusalOf } from '../../src/modules/order/refusals.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { generalOf } from '../lords/estate.ts';
import { now, onSecond } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { goHome } from './aftermath.ts';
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
  /** Whether an army of his is there, however it has come. */
  hasArmy?(player: Player): boolean;
  /** It goes home, as long as it doesn't fight. Gives its generals. */
  callBack?(player: Player): readonly number[];
}
/** The contests for which places can be reserved, by their kinds. */
const contests = new Map<number, Contest>();
export const admit = (kind: number, contest: Contest): void => void contests.set(kind, contest);

export const refuse = (player: Player, kind: number, level: number, ids: readonly number[]): number => contests.get(kind)?.refuse(player, ids, level) ?? -5;

export const isReserved = (player: Player, kind: number, level = 0): boolean => reservedOf(player).has(contestAt(kind, level));

/** What a lord has in a contest: -4 an army that is there, 1 a reserved place, 0 neither. */
export const standingOf = (player: Player, kind: number, level: number): number => (contests.get(kind)?.hasArmy?.(player) ? -4 : Number(isReserved(player, kind, level)));

/** Who waits for contests, by contest. */
export const waiting = (player: Player): (readonly number[])[] => [...reservedOf(player).values()].map(({ ids }) => ids);

/** Those who have waited for a contest are free, to enter it or to go home. */
function release(player: Player, kind: number, level: number): readonly number[] {
  const { ids } = reservedOf(player).get(contestAt(kind, level)) ?? { ids: [] };
  reservedOf(player).delete(contestAt(kind, level));
  for (const id of ids) Object.assign(generalOf(player, id) ?? {}, { nState: C.GEN_STATE_NOR });
  return ids;
}

/** A lord calls back those who wait for a contest, or have just come there. */
export function callBack(player: Player, kind: number, level: number): readonly number[] {
  const waiting = release(player, kind, level);
  if (!waiting.length) return contests.get(kind)?.callBack?.(player) ?? [];
  goHome(player, waiting);
  return waiting;
}

/** Those who wait for a contest enter it, if it is open. If they can't, their lord reads why. */
export function takeIn(player: Player, kind: number, level = 0, time = now()): void {
  const troop = reservedOf(player).get(contestAt(kind, level));
  const { isOpen, enter } = contests.get(kind)!;
  if (!troop || !isOpen(time)) return;
  release(player, kind, level);
  // They may have lost all their men at home meanwhile: those stay there.
  const fit = troop.ids.filter((id) => generalOf(player, id)?.nArmsNum);
  const fallen = troop.ids.filter((id) => !fit.includes(id));
  if (fit.length && fallen.length) player.push('NET_COMM_ORDER_USER_RECALL', { nKind: kind, nCity: generalOf(player, fit[0])!.nCity, arrGen: fallen, nResult: 1 });
  const result = enter(player, fit.length ? { ...troop, ids: fit } : troop, level);
  if (result > 0) return;
  goHome(player, troop.ids);
  turnAway(player, kind, refusalOf(kind, result));
}

/** Generals of his wait for a contest from now on, and enter it as soon as it is open, whether he looks or not. */
export function reserve(player: Player, kind: number, level: number, troop: Troop): void {
  for (const id of troop.ids) generalOf(player, id)!.nState = C.GEN_STATE_CAMPAIGN;
  reservedOf(player).set(contestAt(kind, level), troop);
  const stop = onSecond((time) => {
    if (reservedOf(player).get(contestAt(kind, level)) === troop) takeIn(player, kind, level, time);
    else stop();
  });
}
