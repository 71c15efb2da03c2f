import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { AdjutantDictModel } from '../AdjutantDictModel';
import { ArmyDictModel } from '../ArmyDictModel';
import { GeneralArrModel } from '../GeneralArrModel';
import { GeneralData } from '../GeneralData';
import { HorseArrModel } from '../HorseArrModel';
import { readNumbers, withNumbers } from '../numbers';
import { PracticeData } from '../PracticeData';
import { PracticeModel } from '../PracticeModel';
import { dismount } from '../stable/horse';
import { UserInfoModel } from '../UserInfoModel';
import { WingEquipDictModel } from '../WingEquipDictModel';
import { updateAdjutant } from './adjutants';
import { stoneChangeAll } from './bonuses';
import { armsByRank, beginAnew, endTraining, expOfLevel, firstStats, knownGeneral, train } from './general';
import { updateWing } from './wings';

export const GEN_STATE_NORMAL = ConstantGlobal.GEN_STATE_NOR;
export const GEN_STATE_UPGRADE = ConstantGlobal.GEN_STATE_UPGRADE;
export const GEN_STATE_CAMPAIGN = ConstantGlobal.GEN_STATE_CAMPAIGN;
export const GEN_STATE_ADJUTANT = ConstantGlobal.GEN_STATE_ADJUTANT;

/** What the record of a general takes over as the server lists it. */
const COPIED = [
  'nCity', 'nId', 'nType', 'nPos', 'nLevel', 'nTitleLevel', 'nStar', 'nArmType', 'nArmsNum', 'nState', 'nSkillHole', 'nPetHole', 'nAdjutant',
  'nAddNum', 'nAssistArm',
] as const;
const NUMBERS = [...COPIED, 'nForce', 'nWit', 'nPower', 'nCommand', 'nQuick', 'nExp', 'nDelay', 'nAwakenLevel', 'nAwakenNum'] as const;

/** A general as the server lists him: with his bare attributes, without what gear, treasures and the like add. */
export interface GeneralRecord extends Record<(typeof NUMBERS)[number], number> {
  strName: string;
  nAdjutantFlag: number;
  /** The general he serves, that one's city and his slot there as a bit; absent when he serves none. */
  nGenId?: number;
  nGenCity?: number;
  nAddType?: number;
}

/** Takes the server's list of generals. */
export function updatePos(records: readonly GeneralRecord[]): void {
  records.forEach(updateGenData);
  updateAdjutant();
  stoneChangeAll();
}

/** Creates or updates one general. A record that is broken or of an unknown type changes nothing. */
export function updateGenData(reply: GeneralRecord): GeneralData | undefined {
  const record = withNumbers(`general ${reply.nId}`, reply, NUMBERS);
  const rule = record && readNumbers(`rule of general type ${record.nType}`, Ini_Rules.ruleGeneralDict[record.nType], 'nTopLv', 'nUpgrade');
  if (!rule) return;
  const { nId, nLevel, nTitleLevel } = record;

  let general = GeneralArrModel.getGeneralById(nId);
  if (!general) GeneralArrModel.pushGeneral((general = new GeneralData()));
  general.isFirstUpdate = true;
  for (const name of COPIED) general[name] = record[name];
  general.strName = record.strName;
  // Whom nobody follows yet, soldiers of his own kind will.
  general.nDieArmType = record.nArmType || Number(Ini_Rules.ruleGeneralDict[record.nType]!.nArms);
  general.awakeLevel = record.nAwakenLevel;
  general.awakeNum = record.nAwakenNum;
  general.nAdjutantFlag = record.nAdjutantFlag;
  general.nGenId = record.nGenId ?? 0;
  general.nGenCity = record.nGenCity ?? 0;
  general.nAddType = record.nAddType ?? 0;
  general.nWing = updateWing(nId);
  beginAnew(general, [record.nForce, record.nWit, record.nPower, record.nCommand, record.nQuick], armsByRank(nLevel, nTitleLevel));

  const [topLevel, factor] = rule;
  if (nLevel !== topLevel) general.nTotalExp = expOfLevel(nLevel + 1) * factor;
  general.nExp = general.nServerExp = record.nExp;
  if (record.nDelay > 0) train(general, record.nDelay);
  else endTraining(general);
  general.isFirstUpdate = false;
  return general;
}

/** A general joins a city, the current one unless another is named: level 1, no soldiers, one adjutant slot open. */
export function newEmployee(id: number, type: number, pos: number, nCity = UserInfoModel.objCity.nId): void {
  const stats = firstStats(type);
  if (!stats) return;
  const { strName } = Ini_Rules.ruleGeneralDict[type]!;
  const [nForce, nWit, nPower, nCommand, nQuick] = stats;
  refreshPracticeData(id, nCity);
  updateGenData({
    ...(Object.fromEntries(NUMBERS.map((name) => [name, 0])) as Record<(typeof NUMBERS)[number], number>),
    nCity, nId: id, nType: type, nPos: pos, strName, nLevel: 1, nTitleLevel: 1,
    nForce, nWit, nPower, nCommand, nQuick, nAdjutant: 4, nAdjutantFlag: 0,
  });
  stoneChangeAll();
}

/** A new general has not practised yet. */
export function refreshPracticeData(id: number, city = UserInfoModel.objCity.nId): void {
  const data = new PracticeData();
  data.nGid = id;
  data.nCityId = city;
  data.nPropNum = 10;
  PracticeModel.instance.practiceInfoDic[id] = data;
}

/** Where the current city has room for a new general: at the front from 0 up, in the rest house from -1 down, else 99. */
export function getEmptyPos(): number {
  const taken = new Set(GeneralArrModel.getCurrentCityGens().map((general) => general.nPos));
  for (let pos = 0; pos < ConstantGlobal.CITY_GEN_ACTIVE_NUM; pos++) if (!taken.has(pos)) return pos;
  for (let pos = -1; pos >= -ConstantGlobal.CITY_GEN_INACTIVE_NUM; pos--) if (!taken.has(pos)) return pos;
  return 99;
}

/** He leaves without his horses and his wing. */
export function dismantleGen(id: number): void {
  const general = knownGeneral(id);
  if (general) endTraining(general);
  HorseArrModel.arrHorses.filter(({ nGenId }) => nGenId === id).forEach(dismount);
  for (const wing of Object.values(WingEquipDictModel.dictWing)) if (wing.nTieGen === id) wing.nTieGen = -1;
  GeneralArrModel.deleteGeneral(id);
}

/** The soldiers of a general who leaves are lost to the city. */
export function dismantleGenCur(id: number): void {
  const general = knownGeneral(id);
  const army = general && ArmyDictModel.dictArmy[general.nArmType];
  if (army) army.nNumber -= general.nArmsNum;
}

export function genRename(id: number, name: string): void {
  const general = knownGeneral(id);
  if (!general) return;
  general.strName = name;
  const adjutant = AdjutantDictModel.getAdjutantByType(general.nType);
  if (adjutant) adjutant.name = name;
}

export function genCampaign(id: number): void {
  const general = knownGeneral(id);
  if (general) general.nState = GEN_STATE_CAMPAIGN;
}

/** He comes back, to the training that ran on if there is one. */
export function genWithdraw(id: number): void {
  const general = knownGeneral(id);
  if (general) general.nState = general.strEndTime ? GEN_STATE_UPGRADE : GEN_STATE_NORMAL;
}
