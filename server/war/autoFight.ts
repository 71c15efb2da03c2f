import { rules } from '../../data/rules/index.ts';
import { cellAt, cellId } from '../../src/rules/cells.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import { goodsAt } from '../lords/balance.ts';
import { cardOf } from '../lords/cards.ts';
import { did } from '../lords/deeds.ts';
import { earn, mayToday } from '../lords/economy.ts';
import { give } from '../lords/estate.ts';
import { allPlaces, type Place } from '../world/map.ts';
import { perPlayer, type Player } from '../world/player.ts';
import { attack, mannedIn } from './marches.ts';
import { ordersOf } from './orders.ts';
import { rungOf, wildArmy } from './wild.ts';

/** How far a player has come on the ladder of the wild forces, and the armies that have still to fight. */
export const fightOf = perPlayer(() => ({ level: Number(rules.npc_task[0].strLevel), waiting: 0, won: 0 }));

const ARMIES = 3;
/** Fights a day, and those of a lord with a golden card. */
const [FIGHTS, GOLDEN_FIGHTS] = [10, 20];
/** Who still learns to fight meets weaker armies on the first rungs, and each takes no more than a share of his repute and open goods. */
const FIRST_RUNGS = [1, 1, 2, 2, 3, 3, 4, 6, 8];
const SHARE = 1 / 8;
const PRIZES = [C.PROP_ZHAOXIANBANG, C.PROP_JIANZHUCAOTU, C.PROP_SJLZ];

/** Calls the wild forces of a level to a city. Tells the client's code: -1 while others are still coming, -31 without soldiers to meet them, -199 when the day's fights are used up. */
export function challenge(player: Player, city: number, level: number): number {
  const state = fightOf(player);
  if (state.waiting) return -1;
  const wait = mannedIn(player, city);
  if (wait === Infinity) return -31;
  if (!mayToday(player, 'auto fight', cardOf(player) ? GOLDEN_FIGHTS : FIGHTS)) return -199;
  Object.assign(state, { waiting: ARMIES, won: 0 });
  const rung = rungOf(level);
  const { strName } = rules.npc_task[rung - 1];
  const [strength, share] = rung <= FIRST_RUNGS.length ? [FIRST_RUNGS[rung - 1], SHARE] : [rung];
  campsNear(city).forEach((camp, i) => {
    const march = attack(player, C.CAMPAIGN_TYPE_NPC, wildArmy(strName, strength), camp, city, wait + 6 + 2 * i);
    march.share = share;
    march.done = (winner) => {
      state.won += Number(winner !== 1);
      if (winner !== 1) did(player, `beat ${level}`);
      if (!--state.waiting) finish(player, city, rung);
    };
  });
  return 1;
}

/** Where the computer's next places lie. */
export function campsNear(city: number): number[] {
  const [here, there] = cellAt(city);
  const distance = ({ x, y }: Place): number => Math.max(Math.abs(x - here), Math.abs(y - there));
  return allPlaces().filter(({ npc }) => npc).sort((a, b) => distance(a) - distance(b)).slice(0, ARMIES).map(({ x, y }) => cellId(x, y));
}

function finish(player: Player, city: number, rung: number): void {
  const state = fightOf(player);
  const won = state.won === ARMIES;
  const goods = goodsAt('victory', won ? rung : 0);
  const prize = won ? PRIZES[(rung - 1) % PRIZES.length] : 0;
  earn(player, goods, city);
  if (prize) give(player, prize);
  const next = won && rules.npc_task[rung];
  if (next && rungOf(state.level) <= rung) state.level = Number(next.strLevel.split('_')[0]);
  const cost = Math.min(ordersOf(player).left, 1);
  ordersOf(player).left -= cost;
  player.push('NET_COMM_MAP_AUTO_FIGHT_FINISH', {
    nResult: won ? 1 : -1, nNpcNum: ARMIES, nSuccNum: state.won, nFailNum: ARMIES - state.won, nAwardProp: prize,
    nAwardGold: goods.nGold, nAwardRice: goods.nRice, nAwardWood: goods.nWood, nAwardIron: goods.nIron, nWarCount: cost,
  });
}
