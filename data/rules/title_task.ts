/*
 * Makes a quest of each title but the first; as slice drops title 0, i + 1 is again the title's
 * own level.
 */
import { goods, quest } from '../quests.ts';
import { reputation, titles } from '../titles.ts';

export default titles.slice(1).map(([title, rank], i) => ({
  ...quest(i + 1, title, `朝廷任命主公为${title}，特赐俸禄。`, rank, goods(5000 * (i + 1) ** 2, [8, 29, 52, 30][i % 4], 1 + Math.floor(i / 7))),
  nRepute: reputation(i + 1),
}));
