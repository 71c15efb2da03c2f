import { expect, test } from 'vitest';
import { FightConst } from './FightConst';
import { blockOf, fallen, slotOf, strikeOf, viewOf } from './formation';

/** Where the feet of a figure are on its sheet, which is 140 wide for a man on foot. */
const feet = (kind: number, ground: number) => {
  const spots = blockOf(FightConst.getInstance().armyParam[`t${kind}`]!, 1, 140);
  const [xs, ys] = [spots.map(({ x }) => x + 40 + 32), spots.map(({ y }) => y + 40 + ground)];
  return [Math.min(...xs), Math.max(...xs), Math.min(...ys), Math.max(...ys)].map(Math.round);
};

test('a block stands round the middle of its army, whichever way its lines run', () => {
  expect(feet(1, 56)).toEqual([-32, 62, 56, 116]);
  expect(feet(8, 64)).toEqual([-24, 65, 49, 112]);
});

test.each([
  [16, 750, [0, 15, 12, 3]], [16, 1000, []], [16, 1400, []], [16, 1, [0, 15, 12, 3, 1, 2, 13, 14, 4, 11, 8, 7, 5, 10, 9]], [4, 0, [1, 0, 3, 2]], [1, 10, []], [1, 0, [0]],
])('of %i figures for 1000 soldiers, %i soldiers leave standing all but %j', (num, left, down) => {
  expect(fallen(num, left, 1000)).toEqual(down);
});

test.each([260, 400, 200, 130])('a strike that lands after %i ms begins its blow then', (landing) => {
  const before = strikeOf(landing).slice(0, 3);
  expect(before.reduce((sum, [, milliseconds]) => sum + milliseconds, 0)).toBe(landing);
  expect(before.every(([, milliseconds]) => milliseconds >= 0)).toBe(true);
});

test.each<[what: string, places: [ours: number[], theirs: number[]], tId: number, scale: number, gap: number]>([
  ['two against two, from very near', [[0, 1], [0, 1]], 1, 1.6, 425],
  ['three lines, from nearer', [[0, 1, 2, 4], [2]], 1, 1.23, 425],
  ['a deep column on a narrow field, which moves aside for it', [[0, 4, 8], [0]], 1, 1.25, 515],
  ['great beasts, whole', [[0, 1], [0, 1]], 22, 1.25, 425],
  ['a full field, as it is', [[0, 3, 11], [0, 3, 11]], 1, 1, 425],
])('one sees %s', (_, [ours, theirs], tId, scale, gap) => {
  const armies = [...ours.map((pos) => ({ dir: 1, pos, tId })), ...theirs.map((pos) => ({ dir: -1, pos, tId }))];
  const view = viewOf(armies, 960);
  expect(view.scale).toBeCloseTo(scale, 1);
  expect(Math.round(view.x + view.scale * 425)).toBe(gap);
  for (const { x } of armies.map(slotOf)) expect(Math.abs(view.x + view.scale * x - 425)).toBeLessThan(480);
});
