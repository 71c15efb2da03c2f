import { WorldTimer } from '../core/WorldTimer';
import { UserInfoModel } from './UserInfoModel';

const two = (n: number): string => String(n).padStart(2, '0');

/** Times as the player reads them. An instant counts in milliseconds since the epoch; the twins named "BySecond" take seconds. */
export class TimeUtils {
  /** 2024.3.5 09:05:07 */
  static getTimeFormat(instant: number | Date): string {
    return `${this.getTimeFormatOnlyDate(instant)} ${this.getTimeFormatNoDate(instant)}`;
  }

  /** The end of something that takes so many seconds from now on, by the server's clock. */
  static getTimeFormatAddSecond(seconds: number): string {
    return this.getTimeFormat(WorldTimer.getTime() + seconds * 1000);
  }

  /** 2024.3.5 */
  static getTimeFormatOnlyDate(instant: number | Date): string {
    const date = new Date(instant);
    return `${date.getFullYear()}.${date.getMonth() + 1}.${date.getDate()}`;
  }

  /** 09:05:07 */
  static getTimeFormatNoDate(instant: number | Date): string {
    const date = new Date(instant);
    return `${two(date.getHours())}:${two(date.getMinutes())}:${two(date.getSeconds())}`;
  }

  /** 3.5 09:05 */
  static getTimeFormatShort(instant: number | Date): string {
    const date = new Date(instant);
    return `${date.getMonth() + 1}.${date.getDate()} ${two(date.getHours())}:${two(date.getMinutes())}`;
  }

  /**
   * Moves seconds since the epoch by the difference between the device's time zone and the server's: shown in local
   * time, they give the server's wall clock. Whatever is compared with `WorldTimer` goes through here first.
   */
  static trans2ServerTime(seconds: number): number {
    return seconds + 60 * new Date().getTimezoneOffset() - UserInfoModel.nServerZone;
  }
}
