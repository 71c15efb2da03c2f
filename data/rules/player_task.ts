/*
 * Fifteen quests for beating other lords; repute starts at 0 and rises by 500 to 7000.
 */
import { goods, quest } from '../quests.ts';

const times = [1, 3, 5, 10, 20, 30, 50, 80, 100, 150, 200, 300, 500, 800, 1000];

export default times.map((count, i) => ({
  ...quest(i + 1, `征战诸侯${i + 1}`, '诸侯割据，强者为尊。率军攻打其他诸侯的城池。', `战胜其他诸侯${count}次`, goods(30000 * (i + 1), [10, 11, 13, 12][i % 4])),
  nRepute: 500 * i,
}));
