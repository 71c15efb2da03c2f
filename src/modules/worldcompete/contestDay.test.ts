import { expect, it } from 'vitest';
import { contestDay } from './contestDay';

it.each([
  ['2026-04-30T22:00', { date: '1,15', week: '3,6' }, 'before', 57600],
  ['2026-04-15T13:59', { date: '15' }, 'before', 60],
  ['2026-04-15T21:01', { date: '15' }, 'signUp', 540],
  ['2026-04-15T22:30', { date: '15' }, 'before', 30 * 86400 - 8.5 * 3600],
  ['2026-04-15T21:01', { week: '4' }, 'before', 16 * 3600 + 59 * 60],
  ['2026-04-15T14:00', {}, 'before', 400 * 86400],
])('at %s, held on %o, it is %s for %i seconds', (time, days, phase, left) => {
  const contests = [{ nOpen: 1, nBegin: 14, nDelay: 3600 }, { nOpen: 1, nBegin: 21, nDelay: 3600 }];
  expect(contestDay(contests, days, Date.parse(`${time}Z`))).toMatchObject({ phase, left });
});
