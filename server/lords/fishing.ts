import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { anyOf, below } from '../world/chance.ts';
import { today } from '../world/clock.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { at, mightOf } from './balance.ts';
import { earn, GOODS } from './economy.ts';
import { give } from './estate.ts';

const GIFTS = [C.PROP_ZHAOXIANBANG, C.PROP_CHUANYINFU, C.PROP_DIAOYUGAN];

/** When a lord last fished, how often on that day, and where his lines are out. */
export const anglerOf = perPlayer(() => ({ last: 0, times: 0, line: 0, extra: 0 }));

export function timesToday(player: Player): number {
  const { last, times } = anglerOf(player);
  return today(last) === today() ? times : 0;
}

/** Every third fish brings an item, the others goods for the city. */
export function haul(player: Player, nCityId: number) {
  const nFish = 1 + below(rules.fish.length);
  if (nFish % 3 === 0) {
    const nSubType = anyOf(GIFTS);
    give(player, nSubType);
    return { nCityId, nResult: 1, nFish, nType: 2, nSubType, nNum: 1 };
  }
  const [good, nNum] = [below(GOODS.length), Math.round((at('fish', mightOf(player)) * nFish) / rules.fish.length)];
  earn(player, { [GOODS[good]]: nNum }, nCityId);
  return { nCityId, nResult: 1, nFish, nType: 1, nSubType: good + 1, nNum };
}
