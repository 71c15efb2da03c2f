import { rules } from '../../data/rules/index.ts';
import { entryFee } from '../../src/modules/compete/contest.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { strengthOf } from '../contests.ts';
import { owns, purseOf, spend } from '../economy.ts';
import { generalOf, isRunning, take, type General } from '../estate.ts';
import { sideOf } from '../fighters.ts';
import { Arena } from '../knockout.ts';
import { inspirationPrice } from '../marches.ts';
import { onField, soldiers } from '../melee.ts';
import type { Player } from '../player.ts';
import { replenish } from './army.ts';

export const arena = new Arena({ messages: 'COMPETE', schedule: rules.battlerace_name, prizes: 'competeProp', nameOf: (lord) => lord });
/** As strong as a lord who only watches. */
const COMMON = 15;
const TALISMANS = 3;
const resupplied = new WeakSet<object>();

/** Lets a lord in who has paid for it. */
export function join(place: Arena, player: Player, [city, ids, inspiration]: [number, readonly number[], number], nGold: number) {
  const generals = ids.map((id) => generalOf(player, id));
  if (isRunning(player, C.PROP_MIANZHANPAI)) return { nResult: -2 };
  if (!generals.some((general) => general?.nArmsNum)) return { nResult: -7 };
  if (generals.some((general) => !general || general.nState || !general.nArmsNum)) return { nResult: -5 };
  if (!owns(player, { nGold }, city)) return { nResult: -3 };
  const contest = place.gathering(player, strengthOf(sideOf(player, generals as General[])));
  if (typeof contest === 'number') return { nResult: contest };
  if (!spend(player, inspirationPrice(player, city, ids, inspiration), city)) return { nResult: -84 };
  spend(player, { nGold }, city);
  return { nResult: 1, arrGen: [...ids], contest };
}

export default {
  NET_COMM_COMPETE_JOIN: (player, [, city, , ids, inspiration, second]) => {
    const { contest, ...reply } = join(arena, player, [city, ids.map(Number), inspiration], entryFee(purseOf(player).repute));
    if (!contest) return reply;
    const own = contest.addPlayer(player, ids.map(Number), inspiration);
    contest.tell('NET_COMM_COMPETE_OTHER_NEW', { strName: own.name, nType: own.kind, nArms: soldiers(own) }, player);
    return { ...reply, nCity: city, nSecondCity: second, arrCompete: contest.entrants };
  },
  NET_COMM_COMPETE_SEE: (player) => {
    const contest = arena.gathering(player, COMMON);
    if (typeof contest === 'number') return { nResult: contest };
    if (!take(player, C.PROP_CHUANYINFU, TALISMANS)) return { nResult: 0 };
    contest.watchers.add(player);
    return { nResult: 1, arrCompete: contest.entrants };
  },
  NET_COMM_COMPETE_SEELEAVE: (player) => Number(arena.leave(player)),
  NET_COMM_COMPETE_LEAVE: (player) => ({ result: Number(arena.leave(player)) }),
  /** Once in a contest the ranks are filled up from the city. */
  NET_COMM_COMPETE_OWNERSUPPLY: (player) => {
    const own = onField(player);
    if (!own || !arena.present?.isThere(player) || resupplied.has(own)) return undefined;
    resupplied.add(own);
    const arr = (own.generals as General[]).map((general) => ({ nGenID: general.nId, nArmNum: replenish(player, general) }));
    arena.present.tell('NET_COMM_COMPETE_SUPPLY', { strName: own.name, nArms: soldiers(own) }, player);
    return { arr };
  },
} satisfies Answers;
