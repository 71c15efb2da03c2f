import { Ini_Rules } from '../rules/Ini_Rules';
import { STAR_SOULS } from '../rules/limits';
import { GeneralArrModel } from './GeneralArrModel';
import { toNumber } from './numbers';
import { PropDictModel } from './PropDictModel';

/** What a general's next star costs. */
export class GeneralStarUtils {
  static readonly UPGRADE_NEED_SOUL = STAR_SOULS;

  static getGenSoulNum(type: number): number {
    return PropDictModel.dictSoul[type] ?? 0;
  }

  /** -1 when there is no further star. */
  static getUpgradeNeedSoul(star: number): number {
    return this.UPGRADE_NEED_SOUL[star] ?? -1;
  }

  /** The items that stand in for the souls that are missing; -1 when there is no further star. */
  static getUpgradeNeedItem(type: number, star: number): number {
    const need = this.getUpgradeNeedSoul(star);
    if (need < 0) return -1;
    const missing = Math.max(need - this.getGenSoulNum(type), 0);
    return Math.floor(missing * toNumber(Ini_Rules.ruleGeneralDict[type]?.nStarProp, `nStarProp of general type ${type}`));
  }

  static ownEnoughSoul(id: number): boolean {
    const general = GeneralArrModel.getGeneralById(id);
    return !!general && this.getGenSoulNum(general.nType) >= this.getUpgradeNeedSoul(general.nStar);
  }
}
