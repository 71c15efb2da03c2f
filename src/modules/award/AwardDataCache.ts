import { onePerLord } from '../../core/single';
import { GameLoop } from '../../models/GameLoop';

export class AwardDataCache {
  static get instance(): AwardDataCache {
    return onePerLord(this);
  }

  // The gifts: four for time online, then those for days in a row and for a holiday.
  static readonly ONLINE_TYPE1 = 0;
  static readonly ONLINE_TYPE2 = 1;
  static readonly ONLINE_TYPE3 = 2;
  static readonly ONLINE_TYPE4 = 3;
  static readonly SECRET_TYPE = 5;
  static readonly THIRTYDAY_TYPE = 6;
  static readonly HOLIDAY_TYPE = 7;

  /** Repute that the holiday's gift takes, and days in a row that the others take. */
  static readonly HOLIDAY_REPUTE = 10000;
  static readonly SECRETDAY = 7;
  static readonly THIRTYDAY = 30;
  /** The number by which the server knows them. */
  static readonly DAY_TYPES: Record<number, number> = { [this.SECRET_TYPE]: 1, [this.THIRTYDAY_TYPE]: 2 };

  /** The gift that was touched last. */
  currentType = 0;

  /** A gift for being online is due. */
  get hasNormalAward(): boolean {
    return GameLoop.onlineGiftInfo.nItem >= 0 && GameLoop.onlineGiftInfo.nItem <= 3 && GameLoop.awardCountdown <= 0;
  }

  /** The gift for seven days in a row is due. */
  get hasSecretAward(): boolean {
    const { nItem, nSecret } = GameLoop.onlineGiftInfo;
    return nItem < 0 && nSecret >= AwardDataCache.SECRETDAY;
  }

  /** The gift for thirty days in a row is due. */
  get hasThirtyDayAward(): boolean {
    const { nItem, nThirtyDays } = GameLoop.onlineGiftInfo;
    return nItem < 0 && nThirtyDays >= AwardDataCache.THIRTYDAY;
  }

  /** Today is the holiday, and its gift has not been taken. */
  get hasHolidayAward(): boolean {
    const { nItem, nHolidayTime } = GameLoop.onlineGiftInfo;
    const today = GameLoop.newServerTime;
    const isToday = nHolidayTime.length > 2 && Number(nHolidayTime.slice(0, -2)) === today.getUTCMonth() + 1 && Number(nHolidayTime.slice(-2)) === today.getUTCDate();
    return nItem === -1 && GameLoop.getHolidayGift === 0 && isToday;
  }

  hasAward(): boolean {
    return this.hasNormalAward || this.hasSecretAward || this.hasHolidayAward;
  }
}
