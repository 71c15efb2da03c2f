/*
 * Trades goods for ingots and back into gold. Buying pays ingots for rice, wood, iron and gold;
 * selling turns rice, wood and iron into gold, with a bonus for the market. Both ask the lock
 * first, then spend, and earn only if that succeeded.
 */
import { GlobalObject as G } from '../../src/core/GlobalObject.ts';
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { earn, moneyOf, spend } from '../lords/economy.ts';
import { isLocked } from '../lords/lock.ts';
import { usageOf } from '../lords/works.ts';

export default {
  NET_COMM_MARKETBUY: (player, { city, nRice, nWood, nIron, nGold, password }) => {
    const goods = { nRice, nWood, nIron, nGold };
    // Rounds up once, over the sum: parts worth 0.4 and 0.3 ingots cost 1 together, not 2.
    const ingots = Math.ceil(nRice / G.rateRice + nWood / G.rateWood + nIron / G.rateIron + nGold / G.rateGold);
    if (isLocked(player, 'bMarket', password)) return { nCityId: city, nResult: -100 };
    if (!spend(player, { ingots })) return { nCityId: city, nResult: -1 };
    earn(player, goods, city);
    return { nCityId: city, nMoney: moneyOf(player).nMoney, nResult: 1 };
  },
  NET_COMM_MARKETSELL: (player, { city, nRice, nWood, nIron, password }) => {
    if (isLocked(player, 'bMarket', password)) return { nCityId: city, nResult: -100 };
    if (!spend(player, { nRice, nWood, nIron }, city)) return { nCityId: city, nResult: -1 };
    // A usage of 20 makes the factor 1.2.
    const bonus = 1 + usageOf(player, city, C.BUILDING_MARKET) / 100;
    // Each good is rounded down by itself, so two worth 10.5 each bring 20 gold, not 21.
    const gold = [nRice * G.rateRiceSell, nWood * G.rateWoodSell, nIron * G.rateIronSell].reduce((sum, each) => sum + Math.floor(each * bonus), 0);
    earn(player, { nGold: gold }, city);
    return { nCityId: city, nResult: 1 };
  },
} satisfies Answers;
