/*
 * Lists goods that are sold for ingots and sells them one at a time. Both answers read one
 * per-player set of limited types already bought, which a purchase fills, so a limited type can be
 * had once and the others again and again.
 */
import { ConstantGlobal } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { spend } from '../lords/economy.ts';
import { give } from '../lords/estate.ts';
import { perPlayer } from '../world/player.ts';

/** Those that are limited and were bought already: there is one of each. */
const soldOf = perPlayer(() => new Set<number>());
const isLimited = (type: number): boolean => ConstantGlobal.GOD_SKILL_SUPER.includes(type);

export default {
  NET_COMM_GOD_SKILL_INFO: (player) => {
    const sold = soldOf(player);
    return {
      arr: ConstantGlobal.GOD_SKILL_SELL.map((nType) => ({ nType, nIsBuy: Number(!sold.has(nType)) })),
      arr2: ConstantGlobal.GOD_SKILL_SUPER.map((nStockProp) => ({ nStockProp, nStockNum: Number(sold.has(nStockProp)) })),
    };
  },
  NET_COMM_GOD_SKILL_BUY: (player, { nType: type }) => {
    const price = ConstantGlobal.GOD_SKILL_PRICE[type];
    // Payment stands last, so an unknown type or one already sold costs nothing.
    if (!price || soldOf(player).has(type) || !spend(player, { ingots: price })) return { nResult: -1, nType: type };
    if (isLimited(type)) soldOf(player).add(type);
    give(player, type);
    return { nResult: 1, nType: type, nPayType: 1 };
  },
} satisfies Answers;
