/*
 * Turns the ladder of wild forces into quests. Reward and repute grow with the square of a row's
 * place, not with its level, which is why levels may stand out of order.
 */
import type { RuleRecords } from '../../src/rules/records/index.ts';
import { plainBeasts, roaming } from '../beasts.ts';
import { goods, quest } from '../quests.ts';

/** The ladder of wild forces as the map shows them: the level of each, and its name. */
const ladder: [level: number, name: string][] = [
  [3, '黄巾'], [4, '小城'], [5, '师'], [6, '县城'], [7, '军'], [8, '城'], [9, '宝塔'], [10, '军团'], [12, '郡城'], [11, '神箭'], [19, '象兵'], [13, '虎豹'], [14, '州城'], [20, '象团'],
  [15, '年兽'], [16, '都城'], [17, '王城'], [22, '陷阵营'], [21, '大军'], [23, '火弩阵'], [24, '镇妖塔'], [25, '大营'], [28, '投石车'], [30, '狻猊军'], [29, '投石阵'], [31, '狻猊山'],
  [32, '大鹏'], [33, '白虎'], [34, '穷奇'], [35, '朱雀'], [36, '蛟龙'], [37, '仙女'], [38, '狻猊'], [39, '貔貅'], [40, '巨象军团'], [41, '一星神军'], [42, '二星神军'], [43, '三星神军'],
  [44, '天兵'], [45, '天兵堡'], [46, '天兵塔'],
  ...roaming.map((number, i): [number, string] => [47 + i, plainBeasts[number - 1]]),
];

/**
 * The fifth row (i = 4, level 7) passes 2000 × 25 = 50000 and one of item 52 to goods and gives
 * repute 64; the first gives none.
 */
export default ladder.map(([level, name], i): RuleRecords['npc_task'] => ({
  ...quest(i + 1, name, `野外的${name}势力骚扰百姓，请主公率军讨伐。`, `战胜1次${name}`, goods(2000 * (i + 1) ** 2, [52, 9, 29, 43][i % 4], 1 + Math.floor(i / 10))),
  strLevel: String(level),
  nRepute: 4 * i ** 2,
}));
