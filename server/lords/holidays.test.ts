/*
 * Checks holidayFrom against known dates, both where the day itself is a holiday and where the
 * search has to run on, even into the next year.
 */
import { expect, test } from 'vitest';
import { rules } from '../../data/rules';
import { holidayFrom } from './holidays';

test.each([
  ['2026-02-17', '2026-02-17 春节'], ['2027-01-02', '2027-02-06 春节'], ['2027-02-07', '2027-02-20 元宵节'], ['2030-01-09', '2030-02-03 春节'], ['2028-03-01', '2028-04-04 清明节'],
  ['2027-05-01', '2027-06-09 端午节'], ['2028-09-30', '2028-10-01 国庆节'], ['2028-10-02', '2028-10-03 中秋节'], ['2026-12-26', '2027-01-01 元旦'],
])('from %s on the next holiday is %s', (day, next) => {
  // Noon keeps the moment well away from the change of day.
  const { id, date, isToday } = holidayFrom(new Date(`${day}T12:00`).getTime() / 1000);
  // Ids count from 1, so the rule is at id - 1. isToday is expected only where the holiday's date
  // is the day asked about.
  expect([`${date} ${rules.holiday_task[id - 1].strName}`, isToday]).toEqual([next, next.startsWith(day)]);
});
