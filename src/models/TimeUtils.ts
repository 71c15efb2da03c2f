import { WorldTimer } from '../core/WorldTimer';
import { sentence } from '../rules/LangPack2';
import { UserInfoModel } from './UserInfoModel';

type Instant = number | Date;

const two = (n: number): string => (n > 9 ? String(n) : `0${n}`);

/**
 * Durations and moments as the player reads them. A moment is a date or milliseconds on the server's clock, for the
 * twins named "BySecond" it is seconds; a duration is in seconds.
 */
export class TimeUtils {
  /** 1小时2分5秒 */
  static getLen(duration: number, withSeconds = true): string {
    if (!(duration > 0)) return sentence('TimeLength_getLen_2', 0);
    const hours = Math.floor(duration / 3600);
    const minutes = Math.floor((duration % 3600) / 60);
    let text = '';
    if (hours) text += sentence('TimeLength_getLen', hours);
    if (minutes) text += sentence('TimeLength_getLen_1', minutes);
    if (withSeconds || !text) text += sentence('TimeLength_getLen_2', Math.floor(duration % 60));
    return text;
  }

  /** 01:02:05 */
  static getTimeFromInt(duration: number, withHours = true): string {
    const hours = Math.floor(duration / 3600);
    return `${hours || withHours ? `${two(hours)}:` : ''}${two(Math.floor((duration % 3600) / 60))}:${two(duration % 60)}`;
  }

  /** 2024.3.5 09:05:07 */
  static getTimeFormat(instant: Instant): string {
    return `${this.getTimeFormatOnlyDate(instant)} ${this.getTimeFormatNoDate(instant)}`;
  }

  /** The end of what takes so many seconds from now on, by the server's clock. */
  static getTimeFormatAddSecond(seconds: number): string {
    return this.getTimeFormat(WorldTimer.getTime() + seconds * 1000);
  }

  /** 3.5 09:05 */
  static getTimeFormatShort(instant: Instant): string {
    const date = new Date(instant);
    return `${date.getUTCMonth() + 1}.${date.getUTCDate()} ${two(date.getUTCHours())}:${two(date.getUTCMinutes())}`;
  }

  /** 09:05:07 */
  static getTimeFormatNoDate(instant: Instant): string {
    const date = new Date(instant);
    return `${two(date.getUTCHours())}:${two(date.getUTCMinutes())}:${two(date.getUTCSeconds())}`;
  }

  /** 2024.3.5 */
  static getTimeFormatOnlyDate(instant: Instant): string {
    const date = new Date(instant);
    return `${date.getUTCFullYear()}.${date.getUTCMonth() + 1}.${date.getUTCDate()}`;
  }

  /** A duration below a day, given as the moment that lies so long after the epoch: 02:05, 01:02:05 */
  static getUTCTimeFormatNoDate(instant: Instant): string {
    const date = new Date(instant);
    const hours = date.getUTCHours();
    return `${hours ? `${two(hours)}:` : ''}${two(date.getUTCMinutes())}:${two(date.getUTCSeconds())}`;
  }

  /** The day of the week as a digit, Sunday 0, and the full hour: 3 20:00 */
  static getWeekFormat(instant: Instant): string {
    const date = new Date(instant);
    return `${date.getUTCDay()} ${two(date.getUTCHours())}:00`;
  }

  /** 星期三  20:30 */
  static getTimeFormatWeek(instant: Instant): string {
    const date = new Date(instant);
    return `${sentence(`TimeLength_getWeek_${date.getUTCDay()}`)}  ${two(date.getUTCHours())}:${two(date.getUTCMinutes())}`;
  }

  static getTimeFormatBySecond(seconds: number): string {
    return this.getTimeFormat(seconds * 1000);
  }

  static getTimeFormatShortBySecond(seconds: number): string {
    return this.getTimeFormatShort(seconds * 1000);
  }

  static getTimeFormatNoDateBySecond(seconds: number): string {
    return this.getTimeFormatNoDate(seconds * 1000);
  }

  static getTimeFormatOnlyDateBySecond(seconds: number): string {
    return this.getTimeFormatOnlyDate(seconds * 1000);
  }

  static getUTCTimeFormatNoDateBySecond(seconds: number): string {
    return this.getUTCTimeFormatNoDate(seconds * 1000);
  }

  static getWeekFormatBySecond(seconds: number): string {
    return this.getWeekFormat(seconds * 1000);
  }

  static getTimeFormatWeekBySecond(seconds: number): string {
    return this.getTimeFormatWeek(seconds * 1000);
  }

  /**
   * Turns seconds since the epoch into the server's clock, which the whole client goes by: `getUTC…` reads the server's
   * date and hour from it, wherever the player is. Whatever is compared with `WorldTimer` goes through here first.
   */
  static trans2ServerTime(seconds: number): number {
    return seconds - UserInfoModel.nServerZone;
  }
}
