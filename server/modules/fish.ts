import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { anyOf, below } from '../chance.ts';
import { isOwn } from '../cities.ts';
import { now, today } from '../clock.ts';
import { earn } from '../economy.ts';
import { bag, give, take } from '../estate.ts';
import { perPlayer, type Player } from '../player.ts';

const TIMES = 3;
const WAIT = 100 * 60;
const GOODS = ['nRice', 'nWood', 'nIron', 'nGold'] as const;
const GIFTS = [C.PROP_ZHAOXIANBANG, C.PROP_CHUANYINFU, C.PROP_DIAOYUGAN];

/** When a lord last fished, how often on that day, and where his lines are out. */
const anglerOf = perPlayer(() => ({ last: 0, times: 0, line: 0, extra: 0 }));

export const lastFishing = (player: Player): number => anglerOf(player).last;

function timesToday(player: Player): number {
  const { last, times } = anglerOf(player);
  return today(last) === today() ? times : 0;
}

/** Every third fish brings an item, the others goods for the city. */
function haul(player: Player, nCityId: number) {
  const nFish = 1 + below(rules.fish.length);
  if (nFish % 3 === 0) {
    const nSubType = anyOf(GIFTS);
    give(player, nSubType);
    return { nCityId, nResult: 1, nFish, nType: 2, nSubType, nNum: 1 };
  }
  const [good, nNum] = [below(GOODS.length), 500 * nFish];
  earn(player, { [GOODS[good]]: nNum }, nCityId);
  return { nCityId, nResult: 1, nFish, nType: 1, nSubType: good + 1, nNum };
}

export default {
  NET_COMM_GARDENFISHINGTIMES: (player) => timesToday(player),
  NET_COMM_GARDENFISHINGBEGIN: (player, [, city]) => {
    const angler = anglerOf(player);
    if (!isOwn(player, city) || timesToday(player) >= TIMES) return -1;
    if (now() - angler.last < WAIT) return -2;
    angler.line = city;
    return 1;
  },
  NET_COMM_GARDENFISHINGEND: (player) => {
    const angler = anglerOf(player);
    const city = angler.line;
    if (!city) return { nResult: -1 };
    Object.assign(angler, { times: timesToday(player) + 1, last: now(), line: 0 });
    return haul(player, city);
  },
  NET_COMM_GARDENFISHINGEXBEGIN: (player, [, city]) => {
    if (!isOwn(player, city)) return -1;
    if (!bag(player).has(C.PROP_DIAOYUGAN)) return -2;
    anglerOf(player).extra = city;
    return 1;
  },
  NET_COMM_GARDENFISHINGEXEND: (player) => {
    const angler = anglerOf(player);
    const city = angler.extra;
    angler.extra = 0;
    return city && take(player, C.PROP_DIAOYUGAN) ? haul(player, city) : { nResult: -1 };
  },
} satisfies Answers;
