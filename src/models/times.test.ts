import { expect, test, vi } from 'vitest';

vi.hoisted(() => {
  process.env.TZ = 'America/New_York';
});

import { WorldTimer } from '../core/WorldTimer';
import { LangPack2 } from '../rules/LangPack2';
import { DateUtils } from './DateUtils';
import { TimeUtils } from './TimeUtils';

LangPack2.config(['"TimeLength_getLen"\n[]{n}[小时]', '"TimeLength_getLen_1"\n[]{n}[分]', '"TimeLength_getLen_2"\n[]{n}[秒]', '"TimeLength_getWeek_2"\n[星期二]'].join('\n'));

test.each<[duration: number, inUnits: string, withoutSeconds: string]>([
  [3725, '1小时2分5秒', '1小时2分'],
  [3600, '1小时0秒', '1小时'],
  [86400, '24小时0秒', '24小时'],
  [3599.9, '59分59秒', '59分'],
  [30, '30秒', '30秒'],
  [0.4, '0秒', '0秒'],
  [-5, '0秒', '0秒'],
])('%d seconds last %s', (duration, inUnits, withoutSeconds) => {
  expect([TimeUtils.getLen(duration), TimeUtils.getLen(duration, false)]).toEqual([inUnits, withoutSeconds]);
});

test.each<[duration: number, clock: string, short: string]>([
  [3725, '01:02:05', '01:02:05'],
  [125, '00:02:05', '02:05'],
  [360000, '100:00:00', '100:00:00'],
  [5.5, '00:00:05.5', '00:05.5'],
  [0, '00:00:00', '00:00'],
])('%d seconds on a clock: %s', (duration, clock, short) => {
  expect([TimeUtils.getTimeFromInt(duration), TimeUtils.getTimeFromInt(duration, false)]).toEqual([clock, short]);
});

const moment = Date.UTC(2024, 2, 5, 9, 5, 7);

test('moments read the same wherever the player is', () => {
  const formats = ['getTimeFormat', 'getTimeFormatShort', 'getTimeFormatNoDate', 'getTimeFormatOnlyDate', 'getWeekFormat', 'getTimeFormatWeek'] as const;
  const texts = ['2024.3.5 09:05:07', '3.5 09:05', '09:05:07', '2024.3.5', '2 09:00', '星期二  09:05'];
  expect(formats.map((name) => TimeUtils[name](moment))).toEqual(texts);
  expect(formats.map((name) => TimeUtils[`${name}BySecond`](moment / 1000))).toEqual(texts);
  expect([59, 125, 3725, 90000].map((seconds) => TimeUtils.getUTCTimeFormatNoDateBySecond(seconds))).toEqual(['00:59', '02:05', '01:02:05', '01:00:00']);
});

test('dates by a template', () => {
  vi.spyOn(WorldTimer, 'getTime').mockReturnValue(moment);
  expect(DateUtils.formatDate()).toBe('2024/03/05 09:05:07');
  expect(DateUtils.formatTimestamp(moment, '#d.#l, #d')).toBe('05.03, #d');
  expect([DateUtils.getYesterday(), DateUtils.getTomorrow()].map((date) => DateUtils.formatDate(date, '#d #h:#m'))).toEqual(['04 09:05', '06 09:05']);
  expect([90061000, 3661000].map((left) => DateUtils.formatCountdown(left, '天'))).toEqual(['1天01:01:01', '01:01:01']);
  expect([['a#x', '#x', 7, 3], ['a#x', '#x', 1234, 3], ['a#x', '#x', '$&'], ['a', '#x', 7]].map((args) => DateUtils.replaceTemplate(...(args as [string, string, number])))).toEqual(['a007', 'a1234', 'a$&', 'a']);
});

test('the calendar', () => {
  expect([1900, 2000, 2023, 2024].filter((year) => DateUtils.isLeapYear(new Date(Date.UTC(year, 0))))).toEqual([2000, 2024]);
  expect([2, 3, 4].map((day) => DateUtils.isWeekEnd(new Date(Date.UTC(2024, 2, day, 1))))).toEqual([true, true, false]);
  expect(DateUtils.MILLIS_PER_DAY).toBe(86400000);
});
