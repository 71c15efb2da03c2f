import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { generalOf, type General } from '../lords/estate.ts';
import { onSecond } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';

/** The generals who wait for each contest, by its kind and level. */
const reservedOf = perPlayer(() => new Map<string, readonly number[]>());
const contestAt = (kind: number, level: number): string => `${kind}/${level}`;

interface Contest {
  isLevel(level: number): boolean;
  /** Somebody waits for it from now on. */
  expect(player: Player, level: number): void;
}
/** The contests for which places can be reserved, by their kinds. */
const contests = new Map<number, Contest>();
export const canReserve = (kind: number, level: number): boolean => contests.get(kind)?.isLevel(level) ?? false;

/** Those who have waited for a contest are free, to enter it or to go home. */
export function release(player: Player, kind: number, level = 0): readonly number[] {
  const ids = reservedOf(player).get(contestAt(kind, level)) ?? [];
  reservedOf(player).delete(contestAt(kind, level));
  for (const id of ids) Object.assign(generalOf(player, id) ?? {}, { nState: C.GEN_STATE_NOR });
  return ids;
}

/** Those who wait for a contest enter it as soon as it is open, whether they look or not. Most have one level. */
export function admit(kind: number, isOpen: (time: number) => boolean, enter: (player: Player, generals: readonly number[], level: number) => void, isLevel = (level: number): boolean => !level): void {
  contests.set(kind, {
    isLevel,
    expect(player, level) {
      const stop = onSecond((time) => {
        if (!isReserved(player, kind, level)) return stop();
        if (!isOpen(time)) return;
        stop();
        enter(player, release(player, kind, level), level);
      });
    },
  });
}

/** Generals of his wait for a contest from now on. */
export function reserve(player: Player, kind: number, level: number, generals: readonly General[]): number[] {
  for (const general of generals) general.nState = C.GEN_STATE_CAMPAIGN;
  const ids = generals.map(({ nId }) => nId);
  reservedOf(player).set(contestAt(kind, level), ids);
  contests.get(kind)?.expect(player, level);
  return ids;
}

export const isReserved = (player: Player, kind: number, level = 0): boolean => reservedOf(player).has(contestAt(kind, level));
