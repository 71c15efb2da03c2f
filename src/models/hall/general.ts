import { Logger } from '../../platform/Logger';
import { Ini_Rules } from '../../rules/Ini_Rules';
import type { FiveStats } from '../FiveStats';
import { GeneralArrModel } from '../GeneralArrModel';
import type { GearData } from '../GearData';
import type { GeneralData } from '../GeneralData';
import { readNumbers, toNumber } from '../numbers';
import { PropDictModel } from '../PropDictModel';
import { TimeUtils } from '../TimeUtils';
import { UserInfoModel } from '../UserInfoModel';
import { VeinDictModel } from '../VeinDictModel';
import type { WingEquipData } from '../WingEquipData';
import { updateEquipments } from './equipment';
import { updateHorses } from './horses';
import { setVein } from './skills';
import { updateWings } from './wings';

/**
 * The general whom a reply is about. One that names nobody of ours, or brings something else where numbers belong,
 * changes nothing, and the log says so.
 */
export function knownGeneral(id: number, ...numbers: unknown[]): GeneralData | undefined {
  const general = GeneralArrModel.getGeneralById(id);
  if (!general) Logger.warn(`There is no general ${id}`);
  else if (numbers.every(Number.isFinite)) return general;
  else Logger.warn(`The numbers for general ${id} are unsound: ${numbers}`);
}

/** The attributes with which a general of this type begins. */
export function firstStats(type: number): FiveStats | undefined {
  const stats = readNumbers(`rule of general type ${type}`, Ini_Rules.ruleGeneralDict[type], 'nForce', 'nWit', 'nPower', 'nCommand', 'nSpeed');
  return stats?.map(Math.floor) as FiveStats | undefined;
}

/** The soldiers that a level and a title allow together. */
export function armsByRank(level: number, title: number): number {
  const byLevel = toNumber(Ini_Rules.ruleGenExpDict[level]?.nArmnum, `nArmnum of level ${level}`);
  const byTitle = toNumber(Ini_Rules.ruleGeneralTitleDict[title]?.nArmnum, `nArmnum of title ${title}`);
  return Math.trunc(byLevel) + Math.trunc(byTitle);
}

/** The experience that leads to a level, before the factor of the general's type. */
export function expOfLevel(level: number): number {
  return toNumber(Ini_Rules.ruleGenExpDict[level]?.nExperience, `nExperience of level ${level}`);
}

/** A general is in training for so many seconds more. */
export function train(general: GeneralData, seconds: number): void {
  general.nRestTime = seconds;
  general.strEndTime = TimeUtils.getTimeFormatAddSecond(seconds);
  general.nExp = general.expInTraining();
  if (!UserInfoModel.arrTimerGeneral.includes(general)) UserInfoModel.arrTimerGeneral.push(general);
}

/** He no longer trains; the game loop drops him from its list by itself. */
export function endTraining(general: GeneralData): void {
  general.nRestTime = 0;
  general.strEndTime = '';
}

/** Experience won, or paid when below 0. In training it counts as time: two seconds for a point. */
export function changeExp(general: GeneralData, gain: number): void {
  if (general.strEndTime) train(general, general.nRestTime - 2 * gain);
  else general.nExp += gain;
}

/** A piece rises by a level, for items, gold of the current city and its wearer's experience. */
export function upgrade(piece: GearData, wearer: GeneralData): boolean {
  const next = piece.nextLevel;
  if (!next) {
    Logger.warn(`No rule tells what level ${piece.nLv + 1} of a piece costs`);
    return false;
  }
  const [, , , propType] = next;
  PropDictModel.propReduce(propType, piece.upgradeProp());
  UserInfoModel.objCity.sourceReduce(0, 0, 0, piece.updgradeGold());
  changeExp(wearer, -piece.updgradeExp());
  wearer.nServerExp = wearer.nExp;
  piece.upgrade();
  return true;
}

/** What a wing or god equipment gives at its level. */
export function wingStats(wing: WingEquipData): FiveStats {
  return [wing.nCurrentForce, wing.nCurrentWit, wing.nCurrentPower, wing.nCurrentCommand, wing.nCurrentSpeed];
}

/** Pays the next level of a wing or god equipment: items, and wood of a city, known only of the current one. The last level costs nothing. */
export function payWingUpgrade(wing: WingEquipData, city = UserInfoModel.objCity.nId): void {
  const cost = wing.outputMaterialsForUpgrade();
  if (!cost) return;
  if (cost.nProp) PropDictModel.propReduce(cost.nProp, cost.nPropNum);
  if (city === UserInfoModel.objCity.nId) UserInfoModel.objCity.sourceReduce(0, cost.nWood, 0, 0);
}

/**
 * A general begins anew, by a list of the server or by a rebirth: from these attributes he takes up every bonus again,
 * and whatever their own records tie to him comes back to its place.
 */
export function beginAnew(general: GeneralData, stats: FiveStats, arms: number): void {
  general.nEquipWeapon = general.nEquipBook = general.nEquipGrocery = general.nEquipArmor = general.nEquipShoes = general.nHorse = -1;
  general.adjutants.fill(-1);
  general.startFrom(stats, arms);
  general.reborn();
  updateEquipments([general]);
  updateWings([general]);
  updateHorses([general]);
  const vein = VeinDictModel.dictVein[general.nId]?.vein;
  if (vein > 0) {
    const amounts = readNumbers(`rule of meridian ${vein}`, Ini_Rules.ruleVeinDict[vein], 'fForces', 'fWit', 'fPower', 'fCommand', 'fSpeed');
    if (amounts) setVein(general.nId, ...(amounts.map(Math.trunc) as FiveStats));
  }
}
