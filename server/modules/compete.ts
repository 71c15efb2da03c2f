import { rules } from '../../data/rules/index.ts';
import { entryFee } from '../../src/modules/compete/contest.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { strengthOf } from '../contests.ts';
import { did } from '../deeds.ts';
import { owns, purseOf, spend } from '../economy.ts';
import { generalOf, isRunning, take, type General } from '../estate.ts';
import { sideOf } from '../fighters.ts';
import { Arena, COMMON } from '../knockout.ts';
import { inspirationPrice } from '../marches.ts';
import { onField, soldiers } from '../melee.ts';
import type { Player } from '../player.ts';
import { replenish } from './army.ts';

export const arena = new Arena({ messages: 'COMPETE', schedule: rules.battlerace_name, kind: OrderDefine.orderkind.BIWU_KIND, prizes: 'competeProp', nameOf: (lord) => lord });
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

/** Lets a lord look on. One whose army came by a reservation hears of everything already. */
export function watch(place: Arena, player: Player, talismans: number) {
  const contest = place.gathering(player, COMMON);
  const seen = contest === -4 ? place.present! : contest;
  if (typeof seen === 'number') return { nResult: seen };
  if (!take(player, C.PROP_CHUANYINFU, talismans)) return { nResult: 0 };
  if (seen === contest) seen.watchers.add(player);
  return { nResult: 1, arrCompete: seen.entrants };
}

export function stopWatching(place: Arena, player: Player): number {
  place.present?.stopWatching(player);
  return 1;
}

export default {
  NET_COMM_COMPETE_JOIN: (player, [, city, , ids, inspiration, second]) => {
    const { contest, ...reply } = join(arena, player, [city, ids.map(Number), inspiration], entryFee(purseOf(player).repute));
    if (!contest) return reply;
    contest.enter(player, ids.map(Number), inspiration);
    did(player, 'tournament');
    return { ...reply, nCity: city, nSecondCity: second, arrCompete: contest.entrants };
  },
  NET_COMM_COMPETE_SEE: (player) => watch(arena, player, TALISMANS),
  NET_COMM_COMPETE_SEELEAVE: (player) => stopWatching(arena, player),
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
