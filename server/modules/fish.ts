/*
 * Runs garden fishing in two forms, each begun with one request and ended with another. Begin
 * stores the city on the player's angler record and end clears it before the haul, so one begin
 * yields at most one haul. The plain form is bound by a daily number and a rest, the extra form by
 * an item.
 */
import { FISHING_REST, FISHING_TIMES } from '../../src/rules/limits.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { bag, take } from '../lords/estate.ts';
import { anglerOf, haul, timesToday } from '../lords/fishing.ts';
import { now } from '../world/clock.ts';

export default {
  NET_COMM_GARDENFISHINGTIMES: (player) => timesToday(player),
  NET_COMM_GARDENFISHINGBEGIN: (player, { city }) => {
    const angler = anglerOf(player);
    if (timesToday(player) >= FISHING_TIMES) return -1;
    if (now() - angler.last < FISHING_REST) return -2;
    angler.line = city;
    return 1;
  },
  NET_COMM_GARDENFISHINGEND: (player) => {
    const angler = anglerOf(player);
    const city = angler.line;
    if (!city) return { nResult: -1 };
    // The values are worked out before any is written, so `timesToday` still sees the old record.
    Object.assign(angler, { times: timesToday(player) + 1, last: now(), line: 0 });
    return haul(player, city);
  },
  NET_COMM_GARDENFISHINGEXBEGIN: (player, { city }) => {
    if (!bag(player).has(C.PROP_DIAOYUGAN)) return -2;
    anglerOf(player).extra = city;
    return 1;
  },
  NET_COMM_GARDENFISHINGEXEND: (player) => {
    const angler = anglerOf(player);
    const city = angler.extra;
    angler.extra = 0;
    // Without a begun city the item is not touched; it is used up here, not at the begin.
    return city && take(player, C.PROP_DIAOYUGAN) ? haul(player, city) : { nResult: -1 };
  },
} satisfies Answers;
