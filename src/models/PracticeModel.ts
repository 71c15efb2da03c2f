import { GlobalModel } from '../core/GlobalModel';
import { onePerLogin } from '../core/single';
import type { RequestWith } from '../net/messages';
import { getClassName } from '../platform/registry';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { exact } from '../rules/exact';
import { PRACTICE_SKILLS } from '../rules/gifts';
import { Ini_Rules } from '../rules/Ini_Rules';
import { sentence } from '../rules/LangPack2';
import { levelTempered, temperingGains, temperingsUpTo } from '../rules/tempering';
import { ask } from './ask';
import { CityArrModel } from './CityArrModel';
import { DataCtrl_Jewel } from './DataCtrl_Jewel';
import { mapStats, noStats, type FiveStats } from './FiveStats';
import { GeneralArrModel } from './GeneralArrModel';
import type { GeneralData } from './GeneralData';
import { hasGoldCard } from './goldCard';
import type { PracticeData } from './PracticeData';
import { PracticeSkillUtils } from './PracticeSkillUtils';

/** The practice of the player's generals. */
export class PracticeModel {
  static readonly PRACTICE_STATUS_NORMAL = 0;
  static readonly PRACTICE_STATUS_UPGRADE = 1;
  static readonly PRACTICE_STATUS_LIGHTNING = 2;
  static readonly PRACTICE_STATUS_RESCUE = 3;
  static readonly PRACTICE_STATUS_BREAK = 4;
  static readonly PRACTICE_STATUS_HEALING = 5;
  static readonly PRACTICE_STATUS_BREAK_SUCCESS = 6;

  static readonly MAX_PRACTICE_LEVEL = 100;
  static readonly MAX_BREACH_LEVEL = 10;
  /** The pill of a body tempering. */
  static readonly CUITI_PROP_TYPE = 98;
  /** Pills and souls for each point that a tempering gives. */
  static readonly CUITI_XIANDAN_RATE = 2;
  static readonly CUITI_SOUL_RATE = 1.5;

  static readonly SKILL_BAQI_LEVEL = PRACTICE_SKILLS.baqi;
  static readonly SKILL_KANGHUANSHU_LEVEL = PRACTICE_SKILLS.kanghuanshu;
  static readonly SKILL_KANGYAOSHU_LEVEL = PRACTICE_SKILLS.kangyaoshu;
  static readonly SKILL_KANGSHENSHOU_LEVEL = PRACTICE_SKILLS.kangshenshou;
  static readonly SKILL_KANGXIANSHOU_LEVEL = PRACTICE_SKILLS.kangxianshou;
  static readonly SKILL_KANGHEJI_LEVEL = PRACTICE_SKILLS.kangheji;
  static readonly SKILL_KANGSHENLONG_LEVEL = PRACTICE_SKILLS.kangshenlong;
  static readonly SKILL_KANGSHENHU_LEVEL = PRACTICE_SKILLS.kangshenhu;

  static get instance(): PracticeModel {
    // Whether a breakthrough succeeded is only told once.
    return onePerLogin(this, 'practiceBreakSuccessDic', 'practiceBreakFailDic');
  }

  /** By the general's id. */
  practiceInfoDic: Record<number, PracticeData> = {};
  /** Those whose step takes time. */
  arrTimerPractice: PracticeData[] = [];

  /** Whose last breakthrough succeeded or failed, until the player has seen it. */
  practiceBreakSuccessDic: Record<number, boolean> = {};
  practiceBreakFailDic: Record<number, boolean> = {};
  /** Ingots that the player agreed to pay for what a general's step or tempering lacked. */
  upgradeUseMoneyDic: Record<number, number> = {};
  cuitiUseMoneyDic: Record<number, number> = {};
  /** A tempering waits for its answer. */
  cuiti_request_flag = false;

  getPracticeDataById(id: number): PracticeData | undefined {
    return this.practiceInfoDic[id];
  }

  clear(): void {
    this.practiceInfoDic = {};
    this.arrTimerPractice = [];
    this.cuiti_request_flag = false;
  }

  /** The generals of the current city at their posts, and those in its rest house. */
  getMainGenDataArr(): GeneralData[] {
    return GeneralArrModel.getCurrentCityActionGens().sort((a, b) => a.nPos - b.nPos);
  }
  getSecondGenDataArr(): GeneralData[] {
    return GeneralArrModel.getCurrentCityStandbyGens().sort((a, b) => b.nPos - a.nPos);
  }

  // --- what he may do next

  isCanUpgrade(record?: PracticeData): boolean {
    const { PRACTICE_STATUS_NORMAL, PRACTICE_STATUS_BREAK_SUCCESS } = PracticeModel;
    return !!record && record.nDelay <= 0 && (record.nStatus === PRACTICE_STATUS_NORMAL || record.nStatus === PRACTICE_STATUS_BREAK_SUCCESS);
  }
  isCanRescue(record?: PracticeData): boolean {
    return endsRealm(record, PracticeModel.PRACTICE_STATUS_LIGHTNING);
  }
  isCanBreak(record?: PracticeData): boolean {
    return endsRealm(record, PracticeModel.PRACTICE_STATUS_BREAK);
  }
  isBreakSuccessStatus(id: number): boolean {
    return !!this.practiceBreakSuccessDic[id];
  }
  isBreakFailStatus(id: number): boolean {
    return !!this.practiceBreakFailDic[id];
  }
  clearBreakFailStatus(): void {
    this.practiceBreakFailDic = {};
  }

  /** Without a king city nobody goes beyond the first level, nor beyond one tempering. */
  isKingCityUpgradeLimit({ practiceData }: GeneralData): boolean {
    return !CityArrModel.hasKingCity && practiceData?.nLevel === 1;
  }
  isKingCityCuitiLimit({ practiceData }: GeneralData): boolean {
    return !CityArrModel.hasKingCity && !!practiceData && this.getTotalCuitiNum(practiceData.nLevel) - practiceData.nCuitiNum === 1;
  }

  /** From some levels one goes on only when enough generals of the city have come as far. */
  isUpgradeGenLimit({ practiceLevel }: GeneralData): boolean {
    const { nLimitNum = 0, nLimitLevel = 0 } = levelRule(practiceLevel) ?? {};
    const passed = GeneralArrModel.getCurrentCityGens().filter(({ practiceLevel: level, practiceStatus }) => PracticeSkillUtils.isEquipSkill(Number(nLimitLevel), level, practiceStatus));
    return Number(nLimitNum) > 0 && passed.length < Number(nLimitNum);
  }

  // --- body tempering

  getTotalCuitiNum(level: number): number {
    return temperingsUpTo(level, levelRule);
  }

  /** What the next tempering adds to all attributes together. */
  getCuitiAddProperty(general: GeneralData): number {
    const { nLevel = 0, nCuitiNum = 0 } = general.practiceData ?? {};
    return exact(temperingGains(growthOf(general), nLevel, nCuitiNum, levelRule).reduce((sum, gain) => sum + gain, 0));
  }
  getCuitiXiandanNum(general: GeneralData): number {
    return Math.floor(this.getCuitiAddProperty(general) * PracticeModel.CUITI_XIANDAN_RATE);
  }
  getCuitiSoulNum(general: GeneralData): number {
    return Math.floor(this.getCuitiAddProperty(general) * PracticeModel.CUITI_SOUL_RATE);
  }
  getCuitiGoldNum({ practiceData, nType }: GeneralData): number {
    if (!practiceData || practiceData.nLevel <= 0) return 0;
    const rule = levelRule(levelTempered(practiceData.nLevel, practiceData.nCuitiNum, levelRule) || 1);
    return Math.floor(Number(rule?.nCuitiGold ?? 0) * Number(Ini_Rules.ruleGeneralDict[nType]?.nUpgrade ?? 1));
  }

  // --- what a level gives

  /** He has risen from a level: it multiplies all that he has grown since his first day. */
  practiceUpgradeComplete(general: GeneralData, from = general.practiceLevel - 1): void {
    if (general.practiceLevel !== from) general.grow(growthBetween(general, from, general.practiceLevel));
  }

  /** What the next level would add to each attribute, with the stones set for it. */
  getNextLevelPropertyAdd(general: GeneralData): FiveStats {
    const next = general.practiceLevel + 1;
    if (next >= PracticeModel.MAX_PRACTICE_LEVEL) return noStats();
    const [base, stones] = [general.baseStats, general.givenBy('stones')];
    return mapStats(growthBetween(general, next - 1, next), (rise, i) => {
      const percent = Math.floor(exact(100 * DataCtrl_Jewel.instance.getAllAdd(ConstantGlobal.SubKind_AttrStone1 + i, general.nCity)));
      return exact(rise + ((base[i] + rise) * percent) / 100 - stones[i]);
    });
  }

  getNextLevelMaxArmyAdd({ practiceLevel, nAdjutantFlag }: GeneralData): number {
    const arms = (level: number): number => Number(levelRule(level)?.[nAdjutantFlag ? 'nAssistArm' : 'nArmNum'] ?? 0);
    return practiceLevel < PracticeModel.MAX_PRACTICE_LEVEL ? arms(practiceLevel + 1) - arms(practiceLevel) : 0;
  }

  // --- pills

  /** The small pill may be taken only so often, unless its lord has a gold card. */
  isCanUseXSD(id: number, count = 1): boolean {
    return hasGoldCard() || this.getXSDRestTime(id) >= count;
  }
  getXSDRestTime(id: number): number {
    return this.practiceInfoDic[id]?.nPropNum ?? 0;
  }

  /** Experience shortens his step: on the training ground the server is asked at once how far he is. */
  useExpBall(id: number): void {
    const record = this.practiceInfoDic[id];
    const general = GeneralArrModel.getGeneralById(id);
    const end = record && PRACTICE_ENDS[record.nStatus];
    const scene = GlobalModel.instance.theScene;
    if (end && general && scene && getClassName(scene) === 'PracticeScene') ask(end, { city: general.nCity, nGenId: id });
  }
}

/** The steps that take time, and what asks for their completion. A general in another state rests. */
export const PRACTICE_ENDS: Readonly<Record<number, RequestWith<{ city?: number; nGenId: number }>>> = {
  [PracticeModel.PRACTICE_STATUS_UPGRADE]: 'NET_COMM_PRACTICE_UPGRADE_FINISH',
  [PracticeModel.PRACTICE_STATUS_RESCUE]: 'NET_COMM_RESCUE_UPGRADE_FINISH',
  [PracticeModel.PRACTICE_STATUS_HEALING]: 'NET_COMM_HEALING_UPGRADE_FINISH',
};

const levelRule = (level: number) => Ini_Rules.ruleGeneralPracticeDic[level];

/** How far somebody has come, in words. */
export const realmName = (level: number, short = false): string => levelRule(level)?.[short ? 'strSName' : 'strName'] ?? sentence('practice_0');

const endsRealm = (record: PracticeData | undefined, status: number): boolean =>
  !!record && record.nStatus === status && record.nDelay <= 0 && Number(levelRule(record.nLevel)?.nBreach ?? 0) >= 1;

/** What each level of training gives a general. */
function growthOf({ nType }: GeneralData): FiveStats {
  const rule = Ini_Rules.ruleGeneralDict[nType];
  return rule ? mapStats([rule.nForceAdd, rule.nWitAdd, rule.nPowerAdd, rule.nCommAdd, rule.nSpeedAdd], Number) : noStats();
}

function growthBetween(general: GeneralData, from: number, to: number): FiveStats {
  const rate = (level: number): number => Number(levelRule(level)?.nUpgrade ?? 1);
  return mapStats(growthOf(general), (growth) => exact(growth * (rate(to) - rate(from)) * (general.nLevel - 1)));
}
