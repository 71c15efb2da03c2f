/*
 * Builds the quests for a player who came by invitation, one for each level the hall has to reach,
 * with rewards that grow by position.
 */
import { quest } from '../quests.ts';
import { items } from '../table.ts';

/**
 * The fourth quest, for level 20, has i = 3 and gives nAward 20 and items(34, 4).
 */
export default [5, 10, 15, 20, 30].map((level, i) => ({
  ...quest(i + 1, `好友相助${i + 1}`, '您受好友之邀而来，达到要求即可领取礼物。', `太守府达到${level}级`, { nAward: 5 * (i + 1), nProp: items(34, i + 1) }),
}));
