/** How far the player has come with the gifts for being online. */
export class OnlineGiftInfo {
  /** The current gift of the day, 0 to 3; -1 when all four are taken. */
  nItem = 0;
  /** Seconds until it is due. */
  nRestTime = 0;
  /** Days in a row that count towards the gifts of seven and of thirty days. */
  nSecret = 0;
  nThirtyDays = 0;
  nHolidayId = 0;
  nHolidayName = '';
  /** Month and day, such as 1001. */
  nHolidayTime = '';
  nHolidayProp = 0;

  clear(): void {
    Object.assign(this, new OnlineGiftInfo());
  }
}
