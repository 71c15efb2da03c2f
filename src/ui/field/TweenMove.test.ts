import { beforeEach, expect, test, vi } from 'vitest';

vi.hoisted(() => vi.useFakeTimers());
const { TweenMove } = await import('./TweenMove');

const frames = (n: number): void => void vi.advanceTimersByTime((n * 1000) / 60 + 1);
const told: string[] = [];
const onComplete = (name: string): void => void told.push(name);
beforeEach(() => {
  TweenMove.killAll();
  told.length = 0;
});

test('a target goes so far with every frame, and stays on each axis where it has arrived', () => {
  const [flat, steep] = [{ x: 0, y: 5 }, { x: 0, y: 0 }];
  TweenMove.arrive(flat, 9, { x: 90, onComplete, onCompleteParams: ['flat'] });
  TweenMove.arrive(steep, 9, { x: 10, y: 100, onComplete, onCompleteParams: ['steep'] });
  TweenMove.arrive(flat, 9, { x: 0, y: 5, onComplete, onCompleteParams: ['there'] });
  expect(told).toEqual(['there']);
  frames(9);
  expect([Math.round(flat.x), flat.y, told.length]).toEqual([81, 5, 1]);
  frames(1);
  expect([flat, told]).toEqual([{ x: 90, y: 5 }, ['there', 'flat']]);
  frames(3);
  expect([steep, told.at(-1)]).toEqual([{ x: 10, y: 100 }, 'steep']);
});

test('whoever is stopped stands still or at his goal, and nobody is told', () => {
  const [one, other] = [{ x: 0, y: 0 }, { x: 0, y: 0 }];
  for (const target of [one, other]) TweenMove.arrive(target, 9, { x: 90, onComplete, onCompleteParams: ['arrived'] });
  TweenMove.delayedCall(200, onComplete, ['late']);
  frames(2);
  TweenMove.killTweensOf(one);
  TweenMove.killTweensOf(other, true);
  frames(30);
  expect([one.x, other.x, told]).toEqual([18, 90, ['late']]);
});
