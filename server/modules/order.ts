import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { generalOf, take } from '../estate.ts';
import { perPlayer, type Player } from '../player.ts';

/** Takes the place of a messenger. */
const TALISMAN = 43;

/** The generals who wait for each contest, by its kind and level. */
const reservedOf = perPlayer(() => new Map<string, readonly number[]>());
const contest = (kind: number, level: number): string => `${kind}/${level}`;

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
    return { ...reply, arrGen, nResult: 1 };
  },
  NET_COMM_ORDER_USER_RECALL: (player, [, city, kind, level]) => {
    const arrGen = reservedOf(player).get(contest(kind, level));
    if (!arrGen) return { nKind: kind, nCity: city, nResult: -1 };
    reservedOf(player).delete(contest(kind, level));
    for (const id of arrGen) Object.assign(generalOf(player, id) ?? {}, { nState: C.GEN_STATE_NOR });
    return { nKind: kind, nCity: city, arrGen, nResult: 1 };
  },
} satisfies Answers;
