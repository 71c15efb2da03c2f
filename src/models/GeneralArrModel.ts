import { Logger } from '../platform/Logger';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import type { GeneralData } from './GeneralData';
import { UserInfoModel } from './UserInfoModel';

/** The player's generals, in all cities. The current city is that of `UserInfoModel.objCity`. */
export class GeneralArrModel {
  static arrGenerals: GeneralData[] = [];

  static pushGeneral(general: GeneralData): void {
    this.arrGenerals.push(general);
  }

  static deleteGeneral(id: number): void {
    const at = this.arrGenerals.findIndex((general) => general.nId === id);
    if (at >= 0) this.arrGenerals.splice(at, 1);
  }

  static getGeneralById(id: number): GeneralData | undefined {
    return this.arrGenerals.find((general) => general.nId === id);
  }

  static hasGeneralById(id: number): boolean {
    return this.getGeneralById(id) !== undefined;
  }

  /** Those in the rest house first. */
  static sortGeneral(): void {
    this.arrGenerals.sort((a, b) => a.nPos - b.nPos);
  }

  static updataGeneralPos(id: number, pos: number): void {
    const general = this.getGeneralById(id);
    if (general) general.nPos = pos;
  }

  static clear(): void {
    this.arrGenerals = [];
  }

  static getNetDataArr(): { nId: number; nState: number; nPos: number }[] {
    return this.getCurrentCityGens().map(({ nId, nState, nPos }) => ({ nId, nState, nPos }));
  }

  static getCurrentCityGens(): GeneralData[] {
    return this.arrGenerals.filter((general) => general.nCity === UserInfoModel.objCity.nId);
  }

  static getCurrentCityActionGens(): GeneralData[] {
    return this.getCurrentCityGens().filter((general) => general.nPos >= 0);
  }

  static getCurrentCityStandbyGens(): GeneralData[] {
    return this.getCurrentCityGens().filter((general) => general.nPos < 0);
  }

  /** Whether a general of the current city is at home with soldiers. */
  static getFreeGens(): boolean {
    return this.getCurrentCityGens().some((general) => general.nState !== ConstantGlobal.GEN_STATE_CAMPAIGN && general.nArmsNum > 0);
  }

  /** Whether one of the first four places of the current city still has the simplest soldiers. */
  static getIsNeedReplaceGens(): boolean {
    const front = this.arrGenerals.filter((general) => general.nPos >= 0 && general.nPos <= 3);
    for (const general of front) Logger.trace(general.strName, general.nPos);
    return front.some((general) => general.nCity === UserInfoModel.objCity.nId && general.nArmType === 1);
  }

  static getGeneralDataByPos(pos: number): GeneralData | undefined {
    const general = this.arrGenerals.find((candidate) => candidate.nPos === pos);
    if (!general) Logger.trace('GeneralArrModel.getGeneralDataByPos 索引无效，找不到对应武将？');
    return general;
  }

  /** The generals of the current city who can march. */
  static getCanCampaignGen(): number[] {
    return this.getCanCampaignGenByCityId(UserInfoModel.objCity.nId).map((general) => general.nId);
  }

  static getCanCampaignGenByCityId(cityId: number): GeneralData[] {
    return this.arrGenerals.filter(
      (general) =>
        general.nCity === cityId && general.nPos >= 0 && general.nState < ConstantGlobal.GEN_STATE_CAMPAIGN &&
        general.nArmsNum > 0 && general.nArmType > 0 && general.nAdjutantFlag !== 1,
    );
  }

  /** How many generals a city has at the front. */
  static getMainGenNum(cityId: number): number {
    return this.arrGenerals.filter((general) => general.nCity === cityId && general.nPos >= 0).length;
  }
}
