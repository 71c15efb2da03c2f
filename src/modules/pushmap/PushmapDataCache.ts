import type { PushmapFieldEnemyVo } from './PushmapFieldEnemyVo';
import type { PushmapNpcVo } from './PushmapNpcVo';

export class PushmapDataCache {
  private static _instance?: PushmapDataCache;
  static get instance(): PushmapDataCache {
    return (this._instance ??= new PushmapDataCache());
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
}
