/*
 * Builds a complete made-up fight, with two armies, a report and a result, without a server. The
 * rows of both armies become generals numbered by their position, and the named steps refer to
 * those numbers, so moving or inserting a row changes who acts in the steps. A caller picks steps
 * by name and gets a report in that order. The rules of the generals must be loaded before the
 * fight is built, since names are looked up in them at that moment.
 */
import { FightGeneralVo } from '../../src/modules/fight/FightGeneralVo';
import { FightReportVo } from '../../src/modules/fight/FightReportVo';
import { FightResultVo } from '../../src/modules/fight/FightResultVo';
import { FightVo } from '../../src/modules/fight/FightVo';
import { Ini_Rules } from '../../src/rules/Ini_Rules';

/** Name, troops, place and horse. */
const armies: Record<1 | -1, [name: string, tId: number, pos: number, horseId: number][]> = {
  1: [['黄忠', 8, 0, 12], ['刘备', 6, 4, 2], ['魏延', 4, 1, 5], ['姜维', 8, 5, 9], ['关羽', 2, 2, 1], ['马超', 5, 6, 8], ['张飞', 5, 3, 3], ['赵云', 3, 7, 4], ['诸葛亮', 9, 8, 0], ['白虎', 23, 9, 0]],
  [-1]: [['徐晃', 4, 0, 6], ['司马懿', 9, 4, 0], ['张辽', 5, 1, 10], ['曹操', 6, 5, 4], ['曹仁', 2, 2, 7], ['夏侯渊', 8, 6, 9], ['许褚', 4, 3, 12], ['于禁', 6, 7, 3], ['典韦', 19, 9, 0], ['庞德', 11, 10, 6], ['青龙', 37, 11, 0]],
};

/**
 * Makes a new general with full troops and lays the extra fields over the defaults, so more wins
 * over everything, even id. total and currNum are separate: passing one leaves the other at 3000.
 */
export function army(id: number, dir: 1 | -1, tId: number, pos: number, more: Partial<FightGeneralVo> = {}): FightGeneralVo {
  return Object.assign(new FightGeneralVo(), { id, dir, tId, pos, total: 3000, currNum: 3000, lev: 40, petType: 4 }, more);
}

/**
 * Numbers a side by row: attackers count from 11, defenders from 31. The row of 关羽 has index 4 and
 * so becomes 15, the attacker of the step blade.
 */
const side = (dir: 1 | -1): FightGeneralVo[] =>
  armies[dir].map(([name, tId, pos, horseId], i) => {
    // Looks the general up by name, taking the first match and skipping empty entries of the
    // dictionary. A name without a rule falls back to 1 instead of failing.
    const genId = Object.values(Ini_Rules.ruleGeneralDict).find((rule) => rule?.strName === name)?.nID ?? 1;
    // practiceLevel grows by 9 a row, from 0 to 90 among the attackers, so one fight shows many
    // levels.
    return army((dir === 1 ? 11 : 31) + i, dir, tId, pos, { name, genId, horseId, practiceLevel: i * 9, practiceStatus: 1, awakeLevel: '3' });
  });

/** 11 to 20 attack, 31 to 41 defend. A step of every kind, by the name under which the sheet plays it. */
export const steps: Record<string, Partial<FightReportVo>> = {
  strike: { attkId: 13, defendId: 33, attHarm: 700, defHarm: 260 },
  arrows: { attkId: 11, defendId: 36, attHarm: 480, defHarm: -1 },
  dodge: { attkId: 17, defendId: 37, attHarm: -1, defHarm: 300 },
  blade: { attkId: 15, defendId: 35, attSkill: 10, attHarm: 1286, defHarm: 90 },
  shield: { attkId: 35, defendId: 15, attHarm: 420, defSkill: 16, defHarm: 210 },
  both: { attkId: 34, defendId: 12, attSkill: 51, attHarm: 640, defSkill: 31, defParam: 300 },
  magic: { attkId: 19, defendId: 40, attSkill: 5, attParam: 400, attHarm: 90, defHarm: 0 },
  fire: { attkId: 14, defendId: 33, attSkill: 66, attHarm: 500, defendId2: '34,37', attHarm2: '420,380', defHarm: 0 },
  ice: { attkId: 32, defendId: 16, attSkill: 65, attHarm: 350, defendId2: '18', attHarm2: '200', defHarm: 0 },
  horse: { attkId: 16, defendId: 36, attSkill: 7, attHorseSkill: 6, attHorseTarget: 37, attHorseHarm: 240, attHarm: 600, defHarm: 0 },
  stones: { attkId: 39, defendId: 15, attHarm: 900, defHarm: -1 },
  beast: { attkId: 12, attGodSkill: 7, godTargets: '31,32,33,34,35,36,37,38,39,40', defGodSkill: '0,0,0,13,0,0,0,0,0,0', attGodParam: '200,180,220,190,300,-1,240,210,180,220' },
  beasts: { attkId: 34, attGodSkill: 5, godTargets: '11,13,15', defGodSkill: '0,0,0', attGodParam: '260,240,300' },
  healer: { attkId: 34, attGodSkill: 15, godTargets: '34,35,36', defGodSkill: '0,0,0', attGodParam: '300,500,200' },
  generals: { attkId: 15, defendId: 35, hejiType: 1, attGens: '13,17', attHarm: 900, defHarm: 120 },
  dragon: { attkId: 12, defendId: 34, hejiType: 2, attGens: '16,18', attHarm: 1100, defHarm: 0 },
  tiger: { attkId: 34, defendId: 15, hejiType: 3, onGens: '13,15', attHarm: 500 },
  legion: { attkId: 12, defendId: 40, hejiType: 6, attHarm: 1400, defHarm: 0 },
  awaken: { attkId: 15, defendId: 37, hejiType: 7, attHarm: 1500, defendId2: '33,38', attHarm2: '500,450' },
  boss: { attkId: 20, defendId: 41, attHarm: 800, defHarm: 500 },
  rout: { attkId: 16, attGodSkill: 4, godTargets: '31,32,33,34,35,36,37,38,39,40,41', defGodSkill: '0,0,0,0,0,0,0,0,0,0,0', attGodParam: Array(11).fill(9000).join() },
  death: { attkId: 18, defendId: 31, attHarm: 9000, defHarm: -1 },
};

/**
 * Without names, the steps come in the order in which they are written above. A name may be
 * repeated; one that isn't in steps adds an entry without attacker or defender, since
 * Object.assign ignores undefined.
 */
export function sampleFight(names = Object.keys(steps)): FightVo {
  const fight = new FightVo();
  // The fields are laid over the player objects that a new FightVo already holds, so they stay the
  // same instances.
  Object.assign(fight.attPlayer, { name: '刘玄德', head: 11, tiger: 1, dragon: 1 });
  Object.assign(fight.defPlayer, { name: '曹孟德', head: 1, dragon: 1 });
  fight.attacker = side(1);
  fight.defender = side(-1);
  // Five steps make a round, counted by place in names: indexes 0 to 4 give round 1, index 5 gives
  // 2, and the last of all 22 gives 5. The step is merged last, so it could override the round or
  // the empty heads.
  fight.battleReport = names.map((name, i) => Object.assign(new FightReportVo(), { round: 1 + Math.floor(i / 5), attSkillHead: '', defSkillHead: '' }, steps[name]));
  fight.attPlayer.owner = true;
  fight.battleResult = Object.assign(new FightResultVo(), { result: 1, attCredit: 12, defCredit: -5, attProp: '倚天剑', leader: '张辽' });
  return fight;
}
