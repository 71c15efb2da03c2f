/*
 * Seven monthly recharge quests, paired by index with their items: 1000 awards 50, 100000 awards
 * 5000, with one item each.
 */
import { quest } from '../quests.ts';
import { items } from '../table.ts';

export default [1000, 3000, 5000, 10000, 30000, 50000, 100000].map((money, i) => ({
  ...quest(i + 1, `本月充值${money}元宝`, '本月充值累计达到要求，即可领取厚礼。', `本月充值${money}元宝`, { nAward: Math.round(money / 20), nProp: items([48, 205, 147, 119, 7057, 165, 7075][i], 1) }),
}));
