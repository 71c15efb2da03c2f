import { onePerLord } from '../../core/single';

/** The treasure that was touched last, with the trap on it. */
export class TreasureDataCache {
  static get instance(): TreasureDataCache {
    return onePerLord(this);
  }

  static readonly ZHUBAO_TYPE = 1;
  static readonly MINGJIU_TYPE = 2;
  static readonly YUEQI_TYPE = 3;
  static readonly MINGHUA_TYPE = 4;
  static readonly GONGCAI_TYPE = 5;
  static readonly YAOCAI_TYPE = 6;
  static readonly CIQI_TYPE = 7;
  /** The items that set a trap. */
  static readonly LOCK_TYPE = 8907;
  static readonly SUPERLOCK_TYPE = 8914;

  openType = 0;
  openLock = 0;
}
