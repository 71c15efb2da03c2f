/*
 * Builds the friend-invitation quests, one for each threshold in the list, numbering them by
 * position and scaling the rewards with that position.
 */
import { quest } from '../quests.ts';
import { items } from '../table.ts';

/**
 * The item type alternates between 35 and 36. The third quest, for 5 friends, has i = 2 and so
 * gives nAward 30 and items(35, 3).
 */
export default [1, 3, 5, 10, 15, 20, 30, 50].map((count, i) => ({
  ...quest(i + 1, `推荐好友${count}位`, '邀请好友一同逐鹿中原，将推荐码发送给他。', `成功推荐${count}位好友`, { nAward: 10 * (i + 1), nProp: items(35 + (i % 2), i + 1) }),
}));
