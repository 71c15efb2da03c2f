/*
 * Enters lords in the contest between servers by setting up a shared knockout arena and passing
 * requests on to it. The arena asks entry whether a lord qualifies and what he pays; joining,
 * watching and leaving then go through the same arena.
 */
import { rules } from '../../data/rules/index.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { bag, generalOf } from '../lords/estate.ts';
import { purseOf } from '../lords/purse.ts';
import { pay, TALISMAN } from '../war/expenses.ts';
import { entrants, knockouts } from '../war/knockout.ts';
import { SERVER_NAME } from '../world/accounts.ts';

const SERVERS = [SERVER_NAME, '洛阳一区', '长安二区', '许昌三区', '成都四区'];
const [REPUTE, SOLDIERS, GOLD, TALISMANS] = [1e8, 100_000, 1e6, 10];

/** The lords of the computer come from all servers, the players from this one. */
const arena = knockouts({
  messages: 'WORLD_COMPETE', schedule: rules.cross_server_battlerace_name, kind: OrderDefine.orderkind.ZHANSHEN_KIND, prizes: 'crossProp',
  // The first character's code picks the server, so a lord of the computer bears the same one each
  // time.
  nameOf: (lord, isPlayer) => `${isPlayer ? SERVER_NAME : SERVERS[lord.charCodeAt(0) % SERVERS.length]}_${lord}`,
  entry: (player, ids) => {
    if (purseOf(player).repute < REPUTE) return -12;
    // The soldiers of the chosen generals are added up, and an unknown general counts as none.
    // From 100,000 on, the answer is the price in gold instead of a refusal.
    return ids.reduce((sum, id) => sum + (generalOf(player, id)?.nArmsNum ?? 0), 0) < SOLDIERS ? -11 : { nGold: GOLD };
  },
});

export default {
  /** It takes a talisman, too; whoever has reserved his place has given his by then. */
  NET_COMM_WORLD_COMPETE_JOIN: (player, { city, gens: ids, secondCityId: second }) => {
    const reply = entrants(bag(player).get(C.PROP_CHUANYINFU) ? arena.join(player, city, { ids, inspiration: 0, second }) : 0);
    // Only a successful entry costs the talisman.
    if (reply.nResult > 0) pay(player, ids, TALISMAN);
    return { ...reply, nCity: city, nSecondCity: second, strServer: SERVER_NAME, arrGen: ids };
  },
  NET_COMM_WORLD_COMPETE_SEE: (player) => entrants(arena.watch(player, TALISMANS)),
  NET_COMM_WORLD_COMPETE_SEELEAVE: (player) => arena.stopWatching(player),
  NET_COMM_WORLD_COMPETE_LEAVE: (player) => ({ result: Number(arena.leave(player)) }),
} satisfies Answers;
