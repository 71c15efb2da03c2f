import { WorldTimer } from '../../core/WorldTimer';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { RuleDict } from '../../rules/ConfigParser';
import type { SkillExpRule, SkillRule } from '../../rules/records';
import { AdjutantDictModel } from '../AdjutantDictModel';
import { ArmyDictModel } from '../ArmyDictModel';
import { GeneralArrModel } from '../GeneralArrModel';
import { readNumbers } from '../numbers';
import type { SkillData } from '../SkillData';
import { SkillDictModel } from '../SkillDictModel';
import { UserInfoModel } from '../UserInfoModel';
import { updateAdjutant } from './adjutants';
import { armsByRank, beginAnew, changeExp, endTraining, firstStats, knownGeneral } from './general';

/** What a battle left of a general: his troops, his experience, and when he last used each skill and pet, in epoch seconds. */
export interface WarResult {
  nId: number;
  nExp: number;
  nArmsNum: number;
  arrSkill: readonly { nSkillId: number; nSkillMark: number }[];
  arrPet: readonly { nPetId: number; nPetMark: number }[];
}

export function genWarResult(results: readonly WarResult[]): void {
  for (const result of results) {
    const general = knownGeneral(result.nId, result.nExp, result.nArmsNum);
    if (!general) continue;
    const here = general.nCity === UserInfoModel.objCity.nId;

    // Some of the fallen may come back to him.
    const type = general.nArmType || general.nDieArmType;
    const army = ArmyDictModel.dictArmy[type];
    if (here && army) army.nNumber -= general.nArmsNum - result.nArmsNum;
    general.nArmType = result.nArmsNum ? type : 0;
    general.nArmsNum = result.nArmsNum;

    if (general.strEndTime) changeExp(general, result.nExp - general.nServerExp);
    else general.nExp = result.nExp;
    general.nServerExp = result.nExp;

    if (!here) continue;
    for (const { nSkillId, nSkillMark } of result.arrSkill) {
      coolDown(SkillDictModel.dictSkill[nSkillId], nSkillMark, Ini_Rules.ruleSkillDict, Ini_Rules.ruleSkillExpDict);
    }
    for (const { nPetId, nPetMark } of result.arrPet) {
      coolDown(SkillDictModel.dictPet[nPetId], nPetMark, Ini_Rules.rulePetDict, Ini_Rules.rulePetExpDict);
    }
  }
}

/** A skill that was used at a moment rests for the minutes of its type, less the percentage of its level. */
function coolDown(skill: SkillData | undefined, mark: number, types: RuleDict<SkillRule>, levels: RuleDict<SkillExpRule>): void {
  const minutes = skill && readNumbers(`rule of skill type ${skill.nType}`, types[skill.nType], 'nTime');
  const cut = skill && readNumbers(`rule of skill level ${skill.nLv}`, levels[skill.nLv], 'nTime');
  if (!minutes || !cut) return;
  const left = WorldTimer.secondsUntil(mark + (100 - Math.trunc(cut[0])) * Math.trunc(minutes[0]) * 0.6);
  if (left) skill.skillUsed(left, WorldTimer.getTime());
  else skill.skillUncold();
}

const REBIRTHS: Record<number, 'nFly' | 'nEvil' | 'nSky' | undefined> = { 1: 'nFly', 2: 'nEvil', 4: 'nSky' };

/** A general is born again as a god (1), a demon (2) or a sky general (4): level 1, no troops, and all that he wears and knows. */
export function rebornGen(id: number, experience: number, kind: number): void {
  const general = knownGeneral(id, experience);
  const field = REBIRTHS[kind];
  const type = general && (field ? Math.trunc(Number(Ini_Rules.ruleGeneralDict[general.nType]?.[field])) : general.nType);
  const stats = type !== undefined && firstStats(type);
  if (!general || !stats) return;
  changeAdjutantType(id, general.nType, type);
  general.nType = type;
  general.strName = Ini_Rules.ruleGeneralDict[type]!.strName;
  general.nLevel = 1;
  general.nArmType = general.nArmsNum = 0;
  beginAnew(general, stats, armsByRank(1, general.nTitleLevel));
  updateAdjutant();
  general.nExp = general.nTotalExp = experience;
  endTraining(general);
  general.nState = 0;
}

/** One who serves another general keeps his slot, though slots and records go by the general type. */
function changeAdjutantType(id: number, from: number, to: number): void {
  const adjutant = AdjutantDictModel.getAdjutantByType(from);
  if (adjutant?.id !== id) return;
  const slots = GeneralArrModel.getGeneralById(adjutant.genId)?.adjutants;
  if (slots?.[adjutant.propertyType] === from) slots[adjutant.propertyType] = to;
  delete AdjutantDictModel.dictAdjutant[from];
  adjutant.type = to;
  adjutant.name = Ini_Rules.ruleGeneralDict[to]!.strName;
  AdjutantDictModel.dictAdjutant[to] = adjutant;
}
