import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { onSecond } from '../clock.ts';
import { generalOf, take } from '../estate.ts';
import { perPlayer, type Player } from '../player.ts';

/** Takes the place of a messenger. */
const TALISMAN = 43;

/** The generals who wait for each contest, by its kind and level. */
const reservedOf = perPlayer(() => new Map<string, readonly number[]>());
const contest = (kind: number, level: number): string => `${kind}/${level}`;

/** Contests that take in those who wait for them: each hears of a new one, by its kind. */
export const awaiting = new Map<number, (player: Player) => void>();

/** Those who have waited for a contest are free, to enter it or to go home. */
export function release(player: Player, kind: number, level = 0): readonly number[] {
  const ids = reservedOf(player).get(contest(kind, level)) ?? [];
  reservedOf(player).delete(contest(kind, level));
  for (const id of ids) Object.assign(generalOf(player, id) ?? {}, { nState: C.GEN_STATE_NOR });
  return ids;
}

/** Those who wait for a contest enter it as soon as it is open, whether they look or not. */
export function admit(kind: number, isOpen: () => boolean, enter: (player: Player, generals: readonly number[]) => void): void {
  awaiting.set(kind, (player) => {
    const stop = onSecond(() => {
      if (!isReserved(player, kind)) return stop();
      if (!isOpen()) return;
      stop();
      enter(player, release(player, kind));
    });
  });
}

export const isReserved = (player: Player, kind: number, level = 0): boolean => reservedOf(player).has(contest(kind, level));

export default {
  NET_COMM_ORDER_USER_INFO: (player, [, , kind, level]) => ({ nResult: Number(isReserved(player, kind, level)) }),
  NET_COMM_ORDER_USER_JOIN: (player, [, city, kind, level, , ids, , second]) => {
    const reply = { nKind: kind, nCity: city, nSecondCity: second };
    const generals = ids.map((id) => generalOf(player, Number(id)));
    if (!generals.length) return { ...reply, nResult: -7 };
    if (isReserved(player, kind, level) || generals.some((general) => !general || general.nState)) return { ...reply, nResult: -5 };
    if (!take(player, TALISMAN)) return { ...reply, nResult: -1 };
    for (const general of generals) general!.nState = C.GEN_STATE_CAMPAIGN;
    const arrGen = generals.map((general) => general!.nId);
    reservedOf(player).set(contest(kind, level), arrGen);
    awaiting.get(kind)?.(player);
    return { ...reply, arrGen, nResult: 1 };
  },
  NET_COMM_ORDER_USER_RECALL: (player, [, city, kind, level]) => {
    const arrGen = release(player, kind, level);
    return { nKind: kind, nCity: city, arrGen, nResult: arrGen.length ? 1 : -1 };
  },
} satisfies Answers;
