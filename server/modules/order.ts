import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { generalOf, take } from '../estate.ts';
import { perPlayer } from '../player.ts';

/** Takes the place of a messenger. */
const TALISMAN = 43;

/** The generals who wait for each contest, by its kind. */
const reservedOf = perPlayer(() => new Map<number, readonly number[]>());

export default {
  NET_COMM_ORDER_USER_INFO: (player, [, , kind]) => ({ nResult: Number(reservedOf(player).has(kind)) }),
  NET_COMM_ORDER_USER_JOIN: (player, [, city, kind, , , ids, , second]) => {
    const reply = { nKind: kind, nCity: city, nSecondCity: second };
    const generals = ids.map((id) => generalOf(player, Number(id)));
    if (!generals.length) return { ...reply, nResult: -7 };
    if (reservedOf(player).has(kind) || generals.some((general) => !general || general.nState)) return { ...reply, nResult: -5 };
    if (!take(player, TALISMAN)) return { ...reply, nResult: -1 };
    for (const general of generals) general!.nState = C.GEN_STATE_CAMPAIGN;
    const arrGen = generals.map((general) => general!.nId);
    reservedOf(player).set(kind, arrGen);
    return { ...reply, arrGen, nResult: 1 };
  },
  NET_COMM_ORDER_USER_RECALL: (player, [, city, kind]) => {
    const arrGen = reservedOf(player).get(kind);
    if (!arrGen) return { nKind: kind, nCity: city, nResult: -1 };
    reservedOf(player).delete(kind);
    for (const id of arrGen) Object.assign(generalOf(player, id) ?? {}, { nState: C.GEN_STATE_NOR });
    return { nKind: kind, nCity: city, arrGen, nResult: 1 };
  },
} satisfies Answers;
