/*
 * Builds every science with its full list of levels. One function turns a base price, a base time
 * and a usage formula into level rules; troops and craft call it with fixed values for their
 * families. The finished list links sciences to one another through required types and levels, and
 * each level also calls for an academy high enough.
 */
import type { ScienceRule } from '../../src/rules/records/index.ts';
import { days, levels, needs, noNeed, round, timeFor } from '../table.ts';

const academy = 28;

/**
 * A science without a college level can start at academy level 1, and one without a prerequisite
 * asks for no other science. The usage function is called once for each level.
 */
function science(
  nType: number, strName: string, strIntro: string, nTopLv: number, gold: number, time: number, usage: (level: number) => number,
  college = 1, before?: [science: number, level: number],
): ScienceRule {
  const arrRule = levels(nTopLv, (level) => {
    // Level 1 gives 1, level 2 gives 2.6 and level 3 gives 5.07, so a base price of 200 becomes
    // 200, 520 and 1014 before rounding.
    const growth = 1.3 ** (level - 1) * level;
    // Time is capped at five days before timeFor adjusts it, but gold has no cap. The academy must
    // rise with each level and stops at 40: with college 30, level 5 needs 34 and levels 11 to 20
    // all need 40. The prerequisite is the same at every level.
    return {
      nRice: 0,
      nWood: 0,
      nIron: 0,
      nGold: round(gold * growth),
      nTime: timeFor(Math.min(time * growth, 5 * days), level),
      nUsage: usage(level),
      nBuilding: needs(academy, Math.min(college + level - 1, 40)),
      nScience: before ? needs(...before) : noNeed,
    };
  });
  return { nType, strName, strIntro, nTopLv, arrRule };
}

/**
 * Returns the usage formula itself: percent(5) gives 5 at level 1 and 100 at level 20.
 */
const percent = (step: number) => (level: number) => step * level;

/** Opens a troop kind and makes its soldiers stronger. */
const troops = (nType: number, strName: string, gold: number, college: number, before?: [number, number]) =>
  science(nType, strName, `研究后可征召${strName.slice(0, -1)}，升级可提高其攻击和防御。`, 20, gold, 300, percent(2), college, before);

/** Lets the workshops use better guide books. */
const craft = (nType: number, strName: string, what: string) =>
  science(nType, strName, `升级后可使用更高级的${what}指南书。`, 30, 600, 400, (level) => Math.floor(level / 3), 3);

/**
 * Prerequisites name a type, not a place in this list, where type 31 stands fifteenth. They may
 * cross families: science 16 waits for level 1 of 12, which speeds up cavalry. A required level
 * must not exceed the nTopLv of its science, or the one that waits could not be reached.
 */
export default [
  science(0, '侦察术', '提高侦察敌情的成功率。', 20, 200, 180, percent(5)),
  science(1, '建筑学', '加快建筑的建造速度。', 20, 200, 180, percent(2)),
  science(2, '农耕术', '提高粮食产量。', 20, 160, 150, percent(5)),
  science(3, '伐木术', '提高木材产量。', 20, 160, 150, percent(5)),
  science(4, '格物学', '加快科技的研究速度。', 20, 260, 240, percent(2), 2),
  science(5, '冶铁术', '提高铁锭产量。', 20, 160, 150, percent(5)),
  science(6, '商贾之道', '提高黄金税收。', 20, 240, 200, percent(3), 2),
  science(7, '仓储术', '提高资源的安全存放量。', 20, 240, 200, percent(2), 3),
  science(8, '医术', '提高士兵回复率。', 20, 300, 300, percent(1), 4),
  science(9, '将军令', '增加同时出征的军队数量。', 10, 800, 900, (level) => level + 1, 5),
  science(10, '攻城术', '提高攻城时的攻击力。', 20, 400, 300, percent(2), 5),
  science(11, '行军术', '提高步兵的行军速度。', 20, 300, 240, percent(5), 3),
  science(12, '骑术', '提高骑兵的行军速度。', 20, 300, 240, percent(5), 4),
  science(13, '守城术', '提高守城时的防御力。', 20, 400, 300, percent(2), 5),
  science(31, '讨伐令', '增加每天讨伐野外势力的次数。', 20, 600, 600, (level) => 2 * level, 4),
  craft(40, '武器学', '武器'),
  craft(41, '防具学', '防具'),
  craft(42, '物品学', '物品'),
  craft(43, '兵书学', '兵书'),
  troops(14, '民兵术', 100, 1),
  troops(15, '长枪兵术', 200, 2, [14, 1]),
  troops(16, '轻骑兵术', 300, 3, [12, 1]),
  troops(17, '弓箭手术', 300, 4, [14, 3]),
  troops(18, '铁戟兵术', 500, 6, [15, 5]),
  troops(19, '骠骑兵术', 700, 8, [16, 5]),
  troops(20, '连弩手术', 700, 9, [17, 5]),
  science(21, '枪阵', '提高步兵的防御力。', 20, 400, 300, percent(1), 5),
  science(22, '冲锋', '提高骑兵的攻击力。', 20, 400, 300, percent(1), 6),
  science(23, '齐射', '提高弓兵的攻击力。', 20, 400, 300, percent(1), 7),
  troops(27, '羽林军术', 1200, 12, [18, 8]),
  troops(28, '龙骑兵术', 1500, 14, [19, 8]),
  troops(29, '神箭手术', 1500, 15, [20, 8]),
  troops(30, '虎豹骑术', 2400, 17, [28, 8]),
  troops(36, '象兵术', 2800, 18, [27, 8]),
  troops(56, '白马骑术', 2800, 18, [28, 10]),
  troops(46, '陷阵车术', 4000, 20, [36, 5]),
  troops(47, '火弩车术', 4500, 21, [29, 10]),
  troops(48, '投石车术', 5000, 22, [47, 5]),
  troops(49, '飞熊军术', 6000, 23, [30, 10]),
  troops(38, '黑骑士术', 7000, 24, [49, 5]),
  troops(39, '罗马骑士术', 8000, 25, [38, 5]),
  troops(59, '巨象兵术', 9000, 26, [36, 10]),
  troops(60, '大象骑术', 10000, 27, [59, 5]),
  troops(61, '火箭神兵术', 12000, 28, [48, 10]),
  troops(62, '天兵战车术', 15000, 29, [46, 10]),
  troops(63, '攻城楼车术', 18000, 30, [62, 5]),
  troops(64, '霹雳火炮术', 20000, 30, [61, 5]),
];
