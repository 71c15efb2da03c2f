import { expect, test, vi } from 'vitest';
import { LangPack2 } from '../../rules/LangPack2';
import { daysText, getHolidayTips, onlineState } from './gifts';

vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));

test('the gifts of a day stand in a row, and a new day begins them anew', () => {
  const day = (current: number, countdown: number) => [0, 1, 2, 3].map((index) => onlineState(index, current, countdown));
  expect([day(2, 35), day(2, -1), day(-1, -1), day(0, 300)]).toEqual([[-2, -2, 35, -1], [-2, -2, 0, -1], [-2, -2, -2, -2], [300, -1, -1, -1]]);
});

test.each([['0501', '(5.1)'], ['1225', '(12.25)'], ['7', '7']])('a holiday on %s', (nHolidayTime, date) => {
  expect(getHolidayTips({ nHolidayName: '节', nHolidayTime })).toBe(`节${date}awarHoliday1`);
  expect([daysText('award', 0), daysText('award', 3)]).toEqual(['award', "award<font color='#00ff00'>award_online_days 3</font>"]);
});
