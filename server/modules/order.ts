/*
 * Lets a lord reserve a place in a battle for his generals, ask how it stands and call them back.
 * Joining goes through the obstacles, then the price, then the reservation, so nothing is paid for
 * a refused place and nothing reserved without payment.
 */
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { bag, isRunning, readyIn } from '../lords/estate.ts';
import { pay, TALISMAN } from '../war/expenses.ts';
import { dispirited, inspirationPrice } from '../war/morale.ts';
import { callBack, isReserved, refuse, reserve, standingOf } from '../war/reservations.ts';
import type { Player } from '../world/player.ts';

/** Why a lord can't reserve a place for generals of a city, 0 if he can. */
function obstacle(player: Player, city: number, kind: number, level: number, ids: readonly number[]): number {
  if (!ids.length) return -7;
  if (isRunning(player, C.PROP_MIANZHANPAI)) return -2;
  // -5 covers two cases, generals who aren't ready and a place he has reserved already. After that
  // the result of refuse decides.
  return !readyIn(player, city, ids) || isReserved(player, kind, level) ? -5 : refuse(player, kind, level, ids);
}

export default {
  NET_COMM_ORDER_USER_INFO: (player, { kind, level }) => ({ nResult: standingOf(player, kind, level) }),
  /** It takes a talisman, and what inspires his men. */
  NET_COMM_ORDER_USER_JOIN: (player, { city, kind, level, gens: ids, inspire: inspiration, secondCityId: second }) => {
    const reply = { nKind: kind, nCity: city, nSecondCity: second };
    // 0 means no objection, so the spirits of the men are asked about only when no obstacle was
    // found.
    const refusal = obstacle(player, city, kind, level, ids) || dispirited(player, city, inspiration);
    // This only looks for the talisman; it is taken by pay, in one price with the inspiration.
    if (refusal || !bag(player).get(C.PROP_CHUANYINFU)) return { ...reply, nResult: refusal || -1 };
    if (!pay(player, ids, { ...inspirationPrice(player, city, ids, inspiration), ...TALISMAN })) return { ...reply, nResult: -84 };
    reserve(player, kind, level, { ids, inspiration, second });
    return { ...reply, arrGen: ids, nResult: 1 };
  },
  NET_COMM_ORDER_USER_RECALL: (player, { city, kind, level }) => {
    // The answer names the generals who were called back. An empty list means there was nobody to
    // recall and counts as a failure.
    const arrGen = callBack(player, kind, level);
    return { nKind: kind, nCity: city, arrGen, nResult: arrGen.length ? 1 : -1 };
  },
} satisfies Answers;
