import { Logger } from '../../platform/Logger';
import { hint } from '../../ui/alerts/hints';
import { FightConst } from './FightConst';
import { FightingJson2Xml } from './FightingJson2Xml';
import type { FightVo } from './FightVo';

/** The battles of a report that is to be played. If it is damaged, or needs what this client does not know, the player hears of it. */
export function readReport(text: string, keepName = false): FightVo[] | undefined {
  if (!text) {
    hint('report_peaceful');
    return undefined;
  }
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

/** Troops and places that the tables of the battle do not have. A skill that they lack is passed over when it is played. */
function unknownIn({ attacker, defender }: FightVo): string[] {
  const { armyParam } = FightConst.getInstance();
  return [...attacker, ...defender].filter(({ tId, pos }) => !armyParam[`t${tId}`] || !(pos >= 0 && pos < 12)).map(({ tId, pos }) => `troops ${tId} at place ${pos}`);
}
