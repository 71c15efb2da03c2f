import { expect, it } from 'vitest';
import { WorldTimer } from '../../core/WorldTimer';
import { isSignUpOpen } from './signUp';

it.each([
  ['19:59:59', false],
  ['20:00:00', true],
  ['20:09:57', true],
  ['20:09:58', false],
  ['21:05:00', false],
])('at %s signing up for the contest at eight is possible: %s', (time, open) => {
  WorldTimer.initTime(new Date(`2026-03-01T${time}`).getTime());
  const contests = [{ nOpen: 0, nBegin: 21, nDelay: 3600 }, { nOpen: 1, nBegin: 20, nDelay: 3600 }];
  expect(isSignUpOpen(contests)).toBe(open);
});
