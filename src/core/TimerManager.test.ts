import { beforeEach, expect, test, vi } from 'vitest';
import type { DisplayObject } from '../platform/display/DisplayObject';
import { EventDispatcher } from '../platform/EventDispatcher';

vi.useFakeTimers();
const { TimerManager } = await import('./TimerManager');
const { getTimer } = await import('../platform/frames');

let timers: InstanceType<typeof TimerManager>;
let calls: unknown[];
const owner = {};
const call = (...args: unknown[]) => calls.push(args.length ? args : Math.round(getTimer() - start));
let start = 0;

beforeEach(() => {
  timers = new TimerManager();
  calls = [];
  start = getTimer();
});

test('a timer is named by callback and owner, and registering it again replaces it', () => {
  timers.doOnce(1000, call, owner);
  vi.advanceTimersByTime(400);
  timers.doOnce(500, call, owner);
  timers.doOnce(100, call, {});
  expect(timers.count).toBe(2);
  vi.advanceTimersByTime(2000);
  expect(calls).toHaveLength(2);
  expect(calls[1]).toBeGreaterThanOrEqual(900);
  expect(calls[1]).toBeLessThan(940);
  expect(timers.count).toBe(0);
  expect(() => timers.doOnce(1, call, owner, [], false)).toThrow('定时器要允许覆盖');
});

test('late steps make up missed calls, on the grid of the first', () => {
  timers.doLoop(100, call, owner, [1, 2], 5);
  const from = getTimer();
  timers.step(from + 99);
  expect(calls).toHaveLength(0);
  timers.step(from + 101);
  expect(calls).toEqual([[1, 2]]);
  timers.step(from + 452);
  expect(calls).toHaveLength(4);
  timers.step(from + 499);
  expect(calls).toHaveLength(4);
  timers.step(from + 900);
  expect(calls).toHaveLength(5);
  expect(timers.hasTimer(owner, call)).toBe(false);
});

test.each([50, 59.94, 60, 90, 120, 144])('what moves by frames is as fast on a screen with %d a second', (rate) => {
  timers.doFrameLoop(1, call, owner);
  for (let frame = 1; frame <= 10 * rate; frame++) timers.step(start + (1000 * frame) / rate);
  // None is made up for that the screen leaves out.
  expect(calls.length / 10).toBeCloseTo(Math.min(rate, 60), 0);
});

test('a callback may end or replace its own timer', () => {
  const once = () => {
    calls.push(0);
    timers.clearTimer(once, owner);
  };
  timers.doLoop(100, once, owner);
  timers.step(getTimer() + 1000);
  expect(calls).toHaveLength(1);
  const again = () => {
    calls.push(1);
    timers.doOnce(50, again, owner);
  };
  timers.doOnce(50, again, owner);
  timers.step(getTimer() + 60);
  expect(calls).toEqual([0, 1]);
  expect(timers.hasTimer(owner, again)).toBe(true);
});

test('timers by priority come after the others, the highest first', () => {
  for (const priority of [1, 0, 3, 2]) timers.doLoop(10, call, {}, [priority], 0, true, priority);
  timers.step(getTimer() + 10);
  expect(calls).toEqual([[0], [3], [2], [1]]);
});

test('the clock of a view shows at once, and stops when there is nothing more to show or the view leaves', async () => {
  const { everySecond } = await import('./everySecond');
  const view = new EventDispatcher() as DisplayObject;
  const shown: number[] = [];
  let left = 2;
  everySecond(view, () => shown.push(left) && left-- > 0);
  vi.advanceTimersByTime(5000);
  expect(shown).toEqual([2, 1, 0]);
  everySecond(view, () => void shown.push(9));
  view.emit('removed');
  vi.advanceTimersByTime(5000);
  expect(shown).toEqual([2, 1, 0, 9]);
});
