import { beforeEach, expect, test, vi } from 'vitest';

vi.useFakeTimers();
const { Tween, easing, timeline } = await import('./tween');

const after = (ms: number) => vi.advanceTimersByTime(ms);
let box: { x: number; alpha: number };
let told: string[];
const tell = (word: string) => () => told.push(word);

beforeEach(() => {
  box = { x: 0, alpha: 1 };
  told = [];
});

test('a tween starts after its delay from where the target then stands, and ends exactly', () => {
  Tween.to(box, 1, { x: 100.1 }, { delay: 0.5, onComplete: tell('done') });
  after(300);
  box.x = 50.3;
  after(220);
  expect(box.x).toBeGreaterThanOrEqual(50.3);
  expect(box.x).toBeLessThan(55);
  after(480);
  expect(box.x).toBeGreaterThan(80); // out: fast first
  expect(told).toEqual([]);
  after(600);
  expect(box.x).toBe(100.1);
  expect(told).toEqual(['done']);
  expect(vi.getTimerCount()).toBe(0); // the frame clock sleeps again
});

test('rounds go there and back, and end where the last one leads', () => {
  Tween.fromTo(box, 1, { x: 10 }, { x: 20 }, { ease: easing.linear, repeat: 1, yoyo: true, onComplete: tell('back') });
  Tween.to(box, 1, { alpha: 0 }, { ease: easing.linear, repeat: -1 });
  after(1250);
  expect(box.x).toBeCloseTo(17.5, 0);
  expect(box.alpha).toBeCloseTo(0.75, 1);
  after(1000);
  expect(box.x).toBe(10);
  expect(told).toEqual(['back']);
  Tween.kill(box);
  expect(box.alpha).toBeCloseTo(0.75, 1);
  after(100);
  expect(vi.getTimerCount()).toBe(0);
});

test('the newer tween of a property keeps it, the other goes on with the rest', () => {
  Tween.to(box, 1, { x: 100, alpha: 0 }, { onComplete: tell('old') });
  after(200);
  Tween.to(box, 0.2, { x: -5 }, { onComplete: tell('new') });
  after(1000);
  expect(box).toEqual({ x: -5, alpha: 0 });
  expect(told).toEqual(['new', 'old']);
});

test('a tween that fails ends alone', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.stubGlobal('reportError', tell('error'));
  Tween.to(box, 0.1, { x: 1 }, { onUpdate: () => { throw new Error('gone'); }, onComplete: tell('never') });
  Tween.to(box, 0.1, { alpha: 0 }, { onComplete: tell('done') });
  after(200);
  expect(told).toEqual(['error', 'done']);
});

test('delayed calls are called off by their function or their owner', () => {
  const called = vi.fn();
  Tween.call(0.1, called);
  Tween.call(0.1, tell('owned'), box);
  Tween.call(0.1, tell('free'));
  Tween.kill(called);
  Tween.kill(box);
  after(200);
  expect(called).not.toHaveBeenCalled();
  expect(told).toEqual(['free']);
});

test('a timeline keeps its order and can be called off as a whole', () => {
  const lines = [0, 1].map(() =>
    timeline().to(box, 0.2, { x: 5 }, { onComplete: tell('a') }).with(box, 0.4, { alpha: 0 }, { onComplete: tell('b') })
      .call(tell('c')).wait(0.2).to(box, 0.1, { x: 9 }, { onComplete: tell('d') }));
  lines[1].kill();
  after(450);
  expect(told).toEqual(['a', 'b', 'c']);
  after(100);
  expect(box.x).toBe(5);
  after(300);
  expect(told).toEqual(['a', 'b', 'c', 'd']);
  expect(box).toEqual({ x: 9, alpha: 0 });
});

test('every easing leads from 0 to 1', () => {
  for (const { in: start, out, inOut } of [easing.quad, easing.cubic, easing.back, easing.elastic]) {
    for (const ease of [start, out, inOut]) {
      expect([ease(0), ease(1)]).toEqual([0, 1]);
      // No jump anywhere on the way.
      for (let t = 0; t < 1; t += 0.01) expect(Math.abs(ease(t + 0.01) - ease(t))).toBeLessThan(0.25);
    }
  }
});
