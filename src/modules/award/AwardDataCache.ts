export class AwardDataCache {
  private static _instance?: AwardDataCache;
  static get instance(): AwardDataCache {
    return (this._instance ??= new AwardDataCache());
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
}
