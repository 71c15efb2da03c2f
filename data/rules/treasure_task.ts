/*
 * Makes a quest of every fourth treasure, those at 3, 7, 11 and so on; after the filter, i counts
 * the quests.
 */
import { goods, quest } from '../quests.ts';
import { treasures } from '../treasures.ts';

export default treasures.filter((_, i) => i % 4 === 3).map(({ name, text }, i) => ({
  ...quest(i + 1, `珍藏${name}`, `寻得${name}并放入藏宝阁。${text}。`, `藏宝阁中有${name}`, goods(12000 * (i + 1), 8907, 1 + Math.floor(i / 8))),
  nRepute: 2000 * i,
}));
