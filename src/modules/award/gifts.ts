import type { OnlineGiftInfo } from '../../models/OnlineGiftInfo';
import { TimeUtils } from '../../models/TimeUtils';
import { sentence } from '../../rules/LangPack2';

/** How a gift stands: the seconds until it is due, or one of these. */
export const DUE = 0;
export const WAITING = -1;
export const TAKEN = -2;

/** How one of the day's four gifts stands while the current one is due in so many seconds. */
export function onlineState(index: number, current: number, countdown: number): number {
  if (current < 0 || index < current) return TAKEN;
  return index === current ? Math.max(countdown, DUE) : WAITING;
}

export function stateText(state: number): string {
  if (state > DUE) return TimeUtils.getLen(state);
  return sentence(state === DUE ? 'awardcell02' : state === WAITING ? 'awardcell03' : 'awardcell04');
}

/** What a gift for many days asks for, and how many have passed. */
export const daysText = (key: string, days: number): string =>
  sentence(key) + (days > 0 ? `<font color='#00ff00'>${sentence('award_online_days', days)}</font>` : '');

/** "国庆节(10.1)，节日当天…" */
export function getHolidayTips({ nHolidayName, nHolidayTime }: Pick<OnlineGiftInfo, 'nHolidayName' | 'nHolidayTime'>): string {
  const date = nHolidayTime.length > 2 ? `(${Number(nHolidayTime.slice(0, -2))}.${Number(nHolidayTime.slice(-2))})` : nHolidayTime;
  return nHolidayName + date + sentence('awarHoliday1');
}
