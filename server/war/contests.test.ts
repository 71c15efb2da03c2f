import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { now, onSecond, passTime, until } from '../world/clock';
import { company, soldiersOf, strengthOf, underWay } from './contests';
import { wildArmy } from './wild';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('a contest is on from its hour to its end, and whoever lets time pass misses no second of it', () => {
  const schedule = [{ nOpen: 0, nBegin: 19, nDelay: 7200 }, { nOpen: 1, nBegin: 19.5, nDelay: 1200 }, { nOpen: 1, nBegin: 22, nDelay: 60 }];
  passTime(until(19.5) - 1);
  expect(underWay(schedule)).toBeUndefined();
  const heard: number[] = [];
  const stop = onSecond((moment) => heard.push(moment));
  const start = now();
  passTime(4);
  stop();
  passTime(10);
  expect(heard).toEqual([1, 2, 3, 4].map((i) => start + i));
  expect(underWay(schedule)).toEqual({ contest: schedule[1], passed: 13 });
  passTime(1200);
  expect(underWay(schedule)).toBeUndefined();
});

test('the lords who come are a match for whoever asked, the first more than the last', () => {
  const lords = company(20, strengthOf(wildArmy('黄巾军', 24)));
  const armies = lords.map(({ side }) => soldiersOf(side));
  expect(armies[0] / soldiersOf(wildArmy('黄巾军', 24))).toBeCloseTo(1, 0);
  expect(armies.at(-1)).toBeLessThan(armies[0] / 2);
  expect(new Set(lords.flatMap(({ side }) => side.generals.map(({ nId }) => nId))).size).toBe(lords.reduce((sum, { side }) => sum + side.generals.length, 0));
});
