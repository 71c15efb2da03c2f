import { WorldTimer } from '../core/WorldTimer';

const MONTHS_PER_YEAR = 12;
const DAYS_PER_WEEK = 7;
const HOURS_PER_DAY = 24;
const MINUTES_PER_HOUR = 60;
const SECONDS_PER_MINUTE = 60;
const MILLIS_PER_SECOND = 1000;
const MILLIS_PER_MINUTE = MILLIS_PER_SECOND * SECONDS_PER_MINUTE;
const MILLIS_PER_HOUR = MILLIS_PER_MINUTE * MINUTES_PER_HOUR;
const MILLIS_PER_DAY = MILLIS_PER_HOUR * HOURS_PER_DAY;

const TEMPLATE = '#y/#l/#d #h:#m:#s';

/** The calendar, and dates by a template. Moments are on the server's clock, as in `TimeUtils`. */
export class DateUtils {
  static readonly MONTHS_PER_YEAR = MONTHS_PER_YEAR;
  static readonly DAYS_PER_WEEK = DAYS_PER_WEEK;
  static readonly HOURS_PER_DAY = HOURS_PER_DAY;
  static readonly MINUTES_PER_HOUR = MINUTES_PER_HOUR;
  static readonly SECONDS_PER_MINUTE = SECONDS_PER_MINUTE;
  static readonly MILLIS_PER_SECOND = MILLIS_PER_SECOND;
  static readonly MILLIS_PER_MINUTE = MILLIS_PER_MINUTE;
  static readonly MILLIS_PER_HOUR = MILLIS_PER_HOUR;
  static readonly MILLIS_PER_DAY = MILLIS_PER_DAY;

  static isLeapYear(date: Date): boolean {
    const year = date.getUTCFullYear();
    return year % 400 === 0 || (year % 4 === 0 && year % 100 !== 0);
  }

  static isWeekEnd(date: Date): boolean {
    return date.getUTCDay() % 6 === 0;
  }

  static isWeekDay(date: Date): boolean {
    return !this.isWeekEnd(date);
  }

  /** This moment of the day before. */
  static getYesterday(): Date {
    return new Date(WorldTimer.getTime() - MILLIS_PER_DAY);
  }

  static getTomorrow(): Date {
    return new Date(WorldTimer.getTime() + MILLIS_PER_DAY);
  }

  /** 2024/03/05 09:05:07 */
  static formatDate(date = new Date(WorldTimer.getTime()), template = TEMPLATE): string {
    const fields = [
      ['#y', date.getUTCFullYear(), 4], ['#l', date.getUTCMonth() + 1, 2], ['#d', date.getUTCDate(), 2],
      ['#h', date.getUTCHours(), 2], ['#m', date.getUTCMinutes(), 2], ['#s', date.getUTCSeconds(), 2],
    ] as const;
    return fields.reduce((text, [token, value, width]) => this.replaceTemplate(text, token, value, width), template);
  }

  static formatTimestamp(milliseconds: number, template = TEMPLATE): string {
    return this.formatDate(new Date(milliseconds), template);
  }

  /** What is left, the days only if there are any: 1天01:01:01 */
  static formatCountdown(milliseconds: number, daySuffix: string): string {
    const days = Math.floor(milliseconds / MILLIS_PER_DAY);
    return (days > 0 ? days + daySuffix : '') + this.formatTimestamp(milliseconds, '#h:#m:#s');
  }

  /** Puts a value in the place of the first such token, with zeros in front up to the width. */
  static replaceTemplate(template: string, token: string, value: string | number, width = -1): string {
    return template.replace(token, () => String(value).padStart(width, '0'));
  }

  /** The device's own clock: seconds since the epoch, and what has passed of the next. */
  static getUnixTimeStamp(): number {
    return Date.now() / MILLIS_PER_SECOND;
  }
}
