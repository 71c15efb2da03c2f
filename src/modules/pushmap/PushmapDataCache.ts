import { onePerLord } from '../../core/single';
import { dropPicture, isResource, resourceName } from '../../models/drops';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { PushmapFieldEnemyVo } from './PushmapFieldEnemyVo';
import type { PushmapNpcVo } from './PushmapNpcVo';

export class PushmapDataCache {
  static get instance(): PushmapDataCache {
    return onePerLord(this);
  }

  /** The highest stage that is open. */
  nMaxLevel = 0;
  nMaxLittleLevel = 0;
  npcInfoDic: Record<number, PushmapNpcVo> = {};
  /** 1 to 4. */
  nDifficulty = 1;

  // The field on which the player fights.
  nLevel = 0;
  fieldInfoDic: Record<number, PushmapFieldEnemyVo> = {};
  fieldCampaignGens: number[] = [];
  /** -1 until the server tells the outcome. */
  nResult = -1;
  /** The player asked to end it. */
  isEndWar = false;
  /** Every enemy is defeated. */
  isAllFail = false;

  /** What enemies drop that is a resource and no item. */
  readonly resourcesArr = [18, 19, 20, 21];

  /** The player's own army on the field: all his soldiers there, seen as the kind of which he has most. */
  getMyFieldData(): PushmapFieldEnemyVo {
    const soldiers = new Map<number, number>();
    for (const id of this.fieldCampaignGens) {
      const general = GeneralArrModel.getGeneralById(id);
      if (general) soldiers.set(general.nArmType, (soldiers.get(general.nArmType) ?? 0) + general.nArmsNum);
    }
    const [[nType] = [0]] = [...soldiers].sort(([a, m], [b, n]) => n - m || b - a);
    return Object.assign(new PushmapFieldEnemyVo(), { strName: UserInfoModel.strNickName, nType, nArms: [...soldiers.values()].reduce((sum, n) => sum + n, 0) });
  }

  isDropResourceType(kind: number): boolean {
    return isResource(kind);
  }

  getResourceName(kind: number): string {
    return resourceName(kind);
  }

  getPropSource(kind: number): string {
    return dropPicture(kind);
  }
}
