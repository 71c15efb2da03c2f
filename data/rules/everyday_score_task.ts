/*
 * Builds the quests for points gained in one day, one for each threshold, with award and item
 * count rising in equal steps.
 */
import { quest } from '../quests.ts';
import { items } from '../table.ts';

/**
 * The fourth quest, for 100 points, gives nAward 8 and items(43, 8).
 */
export default [10, 30, 60, 100, 200, 500, 1000].map((score, i) => ({
  ...quest(i + 1, `积分${score}`, '参加军团争霸、比武大会等活动获得积分。', `当日积分增长${score}`, { nAward: 2 * (i + 1), nProp: items(43, 2 * (i + 1)) }),
}));
