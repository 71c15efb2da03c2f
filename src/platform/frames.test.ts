import { expect, test, vi } from 'vitest';

vi.useFakeTimers();
const page = Object.assign(new EventTarget(), { hidden: false });
vi.stubGlobal('document', page);
vi.stubGlobal('addEventListener', () => {});
vi.stubGlobal('requestAnimationFrame', setTimeout);
const { getTimer } = await import('./frames');

function turn(hidden: boolean): void {
  page.hidden = hidden;
  page.dispatchEvent(new Event('visibilitychange'));
}
const wait = (seconds: number): void => void vi.advanceTimersByTime(seconds * 1000);
/** Only the device's own clock goes on. */
const sleep = (seconds: number): void => void vi.setSystemTime(Date.now() + seconds * 1000);

test.each<[what: string, meanwhile: () => void, passed: number]>([
  ['is hidden', () => wait(60), 60],
  ['sleeps', () => (wait(5), sleep(180)), 185],
  ['sleeps for a moment', () => (wait(5), sleep(0.9)), 5],
  ['sleeps twice', () => (sleep(180), wait(5), getTimer(), sleep(60)), 245],
  ['has its clock set back', () => (wait(5), sleep(-3600)), 5],
])('the clock is right when a device %s', (_what, meanwhile, passed) => {
  const before = getTimer();
  turn(true);
  meanwhile();
  turn(false);
  // Whoever sees the game sets his clock as he likes.
  sleep(7200);
  expect((getTimer() - before) / 1000).toBeCloseTo(passed);
});

test('what is told to a page that has slept and is still hidden counts from that moment', () => {
  turn(true);
  sleep(180);
  const told = getTimer();
  wait(5);
  turn(false);
  expect(getTimer() - told).toBeCloseTo(5000);
});
