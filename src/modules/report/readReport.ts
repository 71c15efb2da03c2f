import { Logger } from '../../platform/Logger';
import { hint } from '../../ui/alerts/hints';
import { FightConst } from '../fight/FightConst';
import type { FightVo } from '../fight/FightVo';
import { FightingJson2Xml } from './FightingJson2Xml';

/** The battles of a report that is to be played. If it is damaged, or needs what this client does not know, the player hears of it. */
export function readReport(text: string, keepName = false): FightVo[] | undefined {
  try {
    const fights = FightingJson2Xml.GetXMLFormat(text, keepName);
    const unknown = fights.flatMap(unknownIn);
    if (!unknown.length) return fights;
    Logger.warn(`The report names ${unknown.join(', ')}`);
  } catch (error) {
    Logger.trace(`战斗解析错误 ${error}`);
  }
  hint('report_broken');
  return undefined;
}

/** Troops, places and skills that the tables of the battle do not have. */
function unknownIn({ attacker, defender, battleReport }: FightVo): string[] {
  const { armyParam } = FightConst.getInstance();
  const armies = [...attacker, ...defender];
  const keys = [
    ...armies.map(({ tId }) => `t${tId}` as const),
    ...battleReport.flatMap(({ attSkill, defSkill, attHorseSkill }) => [attSkill, defSkill, attHorseSkill].filter((skill) => skill > 0).map((skill) => `s_${skill}` as const)),
    ...battleReport.filter(({ attGodSkill }) => attGodSkill).map(({ attGodSkill }) => `g_${attGodSkill}` as const),
  ];
  return [...keys.filter((key) => !armyParam[key]), ...armies.filter(({ pos }) => !(pos >= 0 && pos < 12)).map(({ pos }) => `place ${pos}`)];
}
