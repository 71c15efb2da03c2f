import type { Answers } from '../answers.ts';
import { generalOf, take } from '../lords/estate.ts';
import { isReserved, release, reserve } from '../war/reservations.ts';

/** Takes the place of a messenger. */
const TALISMAN = 43;

export default {
  NET_COMM_ORDER_USER_INFO: (player, { kind, level }) => ({ nResult: Number(isReserved(player, kind, level)) }),
  NET_COMM_ORDER_USER_JOIN: (player, { city, kind, level, gens, secondCityId }) => {
    const reply = { nKind: kind, nCity: city, nSecondCity: secondCityId };
    const generals = gens.map((id) => generalOf(player, Number(id)));
    if (!generals.length) return { ...reply, nResult: -7 };
    if (isReserved(player, kind, level) || generals.some((general) => !general || general.nState)) return { ...reply, nResult: -5 };
    if (!take(player, TALISMAN)) return { ...reply, nResult: -1 };
    return { ...reply, arrGen: reserve(player, kind, level, generals.map((general) => general!)), nResult: 1 };
  },
  NET_COMM_ORDER_USER_RECALL: (player, { city, kind, level }) => {
    const arrGen = release(player, kind, level);
    return { nKind: kind, nCity: city, arrGen, nResult: arrGen.length ? 1 : -1 };
  },
} satisfies Answers;
