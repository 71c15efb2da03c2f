import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { atHome, take } from '../lords/estate.ts';
import { canReserve, isReserved, release, reserve } from '../war/reservations.ts';

export default {
  NET_COMM_ORDER_USER_INFO: (player, { kind, level }) => ({ nResult: Number(isReserved(player, kind, level)) }),
  NET_COMM_ORDER_USER_JOIN: (player, { city, kind, level, gens, secondCityId }) => {
    const reply = { nKind: kind, nCity: city, nSecondCity: secondCityId };
    const generals = atHome(player, city, gens);
    if (!gens.length) return { ...reply, nResult: -7 };
    if (!generals || isReserved(player, kind, level) || !canReserve(kind, level)) return { ...reply, nResult: -5 };
    if (!take(player, C.PROP_CHUANYINFU)) return { ...reply, nResult: -1 };
    return { ...reply, arrGen: reserve(player, kind, level, generals), nResult: 1 };
  },
  NET_COMM_ORDER_USER_RECALL: (player, { city, kind, level }) => {
    const arrGen = release(player, kind, level);
    return { nKind: kind, nCity: city, arrGen, nResult: arrGen.length ? 1 : -1 };
  },
} satisfies Answers;
