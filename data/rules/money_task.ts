/*
 * Seven daily recharge quests: 100 awards 5 and five of item 52, while from 2000 upwards one item
 * is given.
 */
import { quest } from '../quests.ts';
import { items } from '../table.ts';

export default [100, 300, 500, 1000, 2000, 5000, 10000].map((money, i) => ({
  ...quest(i + 1, `充值${money}元宝`, '当日充值达到要求，即可领取厚礼。', `当日充值${money}元宝`, { nAward: Math.round(money / 20), nProp: items([52, 30, 31, 48, 36, 133, 119][i], 5 - Math.min(4, i)) }),
}));
