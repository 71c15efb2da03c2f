import { expect, it } from 'vitest';
import { contestAt } from './signUp';

it.each([
  ['11:59:59', 12, 'before', 1],
  ['12:00:00', 12, 'signUp', 600],
  ['12:29:59', 12, 'fight', 1],
  ['12:30:00', 20, 'before', 27000],
  ['20:09:57', 20, 'signUp', 3],
  ['20:09:58', 20, 'fight', 3002],
  ['21:00:00', 12, 'before', 54000],
])('at %s the contest of %i is %s, for %i seconds', (time, nBegin, phase, left) => {
  const contests = [undefined, { nOpen: 1, nBegin: 20, nDelay: 3600 }, { nOpen: 0, nBegin: 13, nDelay: 3600 }, { nOpen: 1, nBegin: 12, nDelay: 1800 }];
  expect(contestAt(contests, Date.parse(`2026-03-01T${time}Z`))).toMatchObject({ contest: { nBegin }, phase, left });
});
