import { rules } from '../../data/rules/index.ts';
import { entryFee } from '../../src/modules/compete/contest.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import type { Answers } from '../answers.ts';
import { replenish } from '../lords/camps.ts';
import { did } from '../lords/deeds.ts';
import { purseOf } from '../lords/economy.ts';
import type { General } from '../lords/estate.ts';
import { Arena } from '../war/knockout.ts';
import { onField, soldiers } from '../war/melee.ts';

export const arena = new Arena({ messages: 'COMPETE', schedule: rules.battlerace_name, kind: OrderDefine.orderkind.BIWU_KIND, prizes: 'competeProp', nameOf: (lord) => lord });
const TALISMANS = 3;
const resupplied = new WeakSet<object>();

export default {
  NET_COMM_COMPETE_JOIN: (player, [, city, , ids, inspiration, second]) => {
    const reply = arena.join(player, city, ids.map(Number), inspiration, entryFee(purseOf(player).repute));
    if (reply.nResult === 1) did(player, 'tournament');
    return { ...reply, nCity: city, nSecondCity: second };
  },
  NET_COMM_COMPETE_SEE: (player) => arena.watch(player, TALISMANS),
  NET_COMM_COMPETE_SEELEAVE: (player) => arena.stopWatching(player),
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
