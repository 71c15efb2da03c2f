import { mapStats, type FiveStats } from '../../models/FiveStats';
import type { GeneralData } from '../../models/GeneralData';
import { PracticeModel } from '../../models/PracticeModel';
import { PracticeSkillUtils } from '../../models/PracticeSkillUtils';
import { exact } from '../../rules/exact';
import { baqiGift } from '../../rules/gifts';
import { Ini_Rules } from '../../rules/Ini_Rules';

/** The panels of the training ground, one for each state of a general; the breakthrough has three forms. */
export type Standing = 'lightningView' | 'breakView' | 'rescueView' | 'success' | 'fail' | 'normalView' | 'upgradeView' | 'healingView';

/** What the training ground shows of a general. How his last breakthrough ended stays until the player has seen it. */
export function standingOf({ nId, practiceData: record }: GeneralData): Standing | undefined {
  const model = PracticeModel.instance;
  if (model.isCanRescue(record)) return 'lightningView';
  if (model.isCanBreak(record)) return 'breakView';
  if (record?.nStatus === PracticeModel.PRACTICE_STATUS_RESCUE) return 'rescueView';
  if (model.isBreakSuccessStatus(nId)) return 'success';
  if (model.isBreakFailStatus(nId)) return 'fail';
  if (model.isCanUpgrade(record)) return 'normalView';
  if (record?.nStatus === PracticeModel.PRACTICE_STATUS_UPGRADE) return 'upgradeView';
  if (record?.nStatus === PracticeModel.PRACTICE_STATUS_HEALING) return 'healingView';
  return undefined;
}

/** How much of his running step is done, from 0 to 1. */
export function progressOf({ nType, practiceData: record }: GeneralData): number {
  if (!record) return 0;
  const { nBreach = 0 } = Ini_Rules.ruleGeneralPracticeDic[record.nLevel] ?? {};
  const realm = Ini_Rules.ruleGeneralBreachDic[Number(nBreach)];
  const times: Record<number, number | undefined> = {
    [PracticeModel.PRACTICE_STATUS_UPGRADE]: Ini_Rules.ruleGeneralPracticeDic[record.nLevel + 1]?.nTime,
    [PracticeModel.PRACTICE_STATUS_RESCUE]: realm?.nTime,
    [PracticeModel.PRACTICE_STATUS_HEALING]: realm?.nHealTime,
  };
  const total = Number(times[record.nStatus] ?? 0) * Number(Ini_Rules.ruleGeneralDict[nType]?.nUpgrade ?? 1);
  return total > 0 ? Math.min(Math.max(1 - record.nDelay / total, 0), 1) : 0;
}

/** A realm on the way up: whether somebody has reached it, knows its skill, and has broken out of it. */
export function realmState(realm: number, level: number, status: number): { reached: boolean; learned: boolean; broken: boolean; here: boolean } {
  const top = Math.ceil(level / 10);
  const free = status === PracticeModel.PRACTICE_STATUS_BREAK_SUCCESS || status === PracticeModel.PRACTICE_STATUS_UPGRADE;
  const ended = realm < top || (realm === top && level === 10 * realm && free);
  return { reached: realm <= top, learned: PracticeSkillUtils.isEquipSkill(10 * realm, level, status), broken: ended, here: realm === top };
}

/** What the next level would add to his attributes, with what his first skill makes of the quickness. */
export function nextGains(general: GeneralData): FiveStats {
  const gains = PracticeModel.instance.getNextLevelPropertyAdd(general);
  if (general.practiceLevel < PracticeModel.SKILL_BAQI_LEVEL) return gains;
  const [given, gift] = [general.givenBy('baqi'), baqiGift(general.nQuick + gains[4])];
  return mapStats(gains, (gain, i) => exact(gain + gift[i] - given[i]));
}
