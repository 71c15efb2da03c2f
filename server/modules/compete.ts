/*
 * Sets up a tournament of single lords on the shared knockout machinery and passes the requests of
 * players to it. Joining, watching and leaving are left to arena; only resupply is put together
 * here, from the field that is present at the moment.
 */
import { rules } from '../../data/rules/index.ts';
import { entryFee } from '../../src/modules/compete/contest.ts';
import { OrderDefine } from '../../src/modules/order/OrderDefine.ts';
import type { Answers } from '../answers.ts';
import { purseOf } from '../lords/purse.ts';
import { entrants, knockouts } from '../war/knockout.ts';
import { soldiers } from '../war/melee.ts';

export const arena = knockouts({
  messages: 'COMPETE', schedule: rules.battlerace_name, kind: OrderDefine.orderkind.BIWU_KIND, prizes: 'competeProp', deed: 'tournament', nameOf: (lord) => lord,
  // The fee is worked out for each entrant from his own repute.
  entry: (player) => ({ nGold: entryFee(purseOf(player).repute) }),
});
const TALISMANS = 3;

export default {
  NET_COMM_COMPETE_JOIN: (player, { city, gens: ids, inspire: inspiration, secondCityId: second }) => ({
    ...entrants(arena.join(player, city, { ids, inspiration, second })), nCity: city, nSecondCity: second, arrGen: ids,
  }),
  NET_COMM_COMPETE_SEE: (player) => entrants(arena.watch(player, TALISMANS)),
  NET_COMM_COMPETE_SEELEAVE: (player) => arena.stopWatching(player),
  NET_COMM_COMPETE_LEAVE: (player) => ({ result: Number(arena.leave(player)) }),
  NET_COMM_COMPETE_OWNERSUPPLY: (player) => {
    const field = arena.present;
    const own = field?.armyOf(player);
    const arr = own && field!.supply(own);
    // Without a field, an army of his in it, or a supply, the reply is empty.
    if (!field || !arr) return {};
    // Word goes out only if some general really received men, and it carries soldiers(own), not
    // the number added.
    if (arr.some(({ nArmNum }) => nArmNum)) field.tell('NET_COMM_COMPETE_SUPPLY', { strName: own.name, nArms: soldiers(own) }, player);
    return { arr };
  },
} satisfies Answers;
