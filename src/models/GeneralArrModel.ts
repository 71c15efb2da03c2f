import { onePerLogin } from '../core/single';
import { Logger } from '../platform/Logger';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import type { GeneralData } from './GeneralData';
import { UserInfoModel } from './UserInfoModel';

/** The player's generals, in all cities. The current city is that of `UserInfoModel.objCity`. */
export const GeneralArrModel = onePerLogin(class {
  arrGenerals: GeneralData[] = [];

  pushGeneral(general: GeneralData): void {
    this.arrGenerals.push(general);
  }

  deleteGeneral(id: number): void {
    const at = this.arrGenerals.findIndex((general) => general.nId === id);
    if (at >= 0) this.arrGenerals.splice(at, 1);
  }

  getGeneralById(id: number): GeneralData | undefined {
    return this.arrGenerals.find((general) => general.nId === id);
  }

  hasGeneralById(id: number): boolean {
    return this.getGeneralById(id) !== undefined;
  }

  /** Those in the rest house first. */
  sortGeneral(): void {
    this.arrGenerals.sort((a, b) => a.nPos - b.nPos);
  }

  updataGeneralPos(id: number, pos: number): void {
    const general = this.getGeneralById(id);
    if (general) general.nPos = pos;
  }

  clear(): void {
    this.arrGenerals = [];
  }

  getNetDataArr(): { nId: number; nState: number; nPos: number }[] {
    return this.getCurrentCityGens().map(({ nId, nState, nPos }) => ({ nId, nState, nPos }));
  }

  getCurrentCityGens(): GeneralData[] {
    return this.arrGenerals.filter((general) => general.nCity === UserInfoModel.objCity.nId);
  }

  getCurrentCityActionGens(): GeneralData[] {
    return this.getCurrentCityGens().filter((general) => general.nPos >= 0);
  }

  getCurrentCityStandbyGens(): GeneralData[] {
    return this.getCurrentCityGens().filter((general) => general.nPos < 0);
  }

  /** Whether a general of the current city is at home with soldiers. */
  getFreeGens(): boolean {
    return this.getCurrentCityGens().some((general) => general.nState !== ConstantGlobal.GEN_STATE_CAMPAIGN && general.nArmsNum > 0);
  }

  /** Whether one of the first four places of the current city still has the simplest soldiers. */
  getIsNeedReplaceGens(): boolean {
    const front = this.arrGenerals.filter((general) => general.nPos >= 0 && general.nPos <= 3);
    for (const general of front) Logger.trace(general.strName, general.nPos);
    return front.some((general) => general.nCity === UserInfoModel.objCity.nId && general.nArmType === 1);
  }

  getGeneralDataByPos(pos: number): GeneralData | undefined {
    const general = this.arrGenerals.find((candidate) => candidate.nPos === pos);
    if (!general) Logger.trace('GeneralArrModel.getGeneralDataByPos 索引无效，找不到对应武将？');
    return general;
  }

  /** The generals of the current city who can march. */
  getCanCampaignGen(): number[] {
    return this.getCanCampaignGenByCityId(UserInfoModel.objCity.nId).map((general) => general.nId);
  }

  getCanCampaignGenByCityId(cityId: number): GeneralData[] {
    return this.arrGenerals.filter(
      (general) =>
        general.nCity === cityId && general.nPos >= 0 && general.nState < ConstantGlobal.GEN_STATE_CAMPAIGN &&
        general.nArmsNum > 0 && general.nArmType > 0 && general.nAdjutantFlag !== 1,
    );
  }

  /** How many generals a city has at the front. */
  getMainGenNum(cityId: number): number {
    return this.arrGenerals.filter((general) => general.nCity === cityId && general.nPos >= 0).length;
  }
});
