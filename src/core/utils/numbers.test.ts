import { expect, test } from 'vitest';
import type { Shape } from '../../platform/controls/Shape';
import { BitUnit } from './BitUnit';
import { ExMath } from './ExMath';
import { MoreThanHalfNum } from './MoreThanHalfNum';
import { Vector2D } from './Vector2D';

test('arithmetic', () => {
  expect([[5, 1], [5, 1, 2], [3, 3]].map(([a, b, step]) => ExMath.valuesArray(a, b, step))).toEqual([[1, 2, 3, 4, 5], [1, 3, 5], [3]]);
  expect([[2.96, 1], [2.94, 1], [-2.96, 1]].map(([value, decimals]) => ExMath.fixedNumber(value, decimals))).toEqual([3, 2, -3]);
  expect([ExMath.toRadix('ffz', 16, 2), ExMath.toRadix(255.9, 10, 16), ExMath.toRadix('101', 2, 10)]).toEqual(['11111111', 'ff', '5']);
  expect([-3, 0, 1, 2, 3, 4, 9, 25, 49, 97].filter((value) => ExMath.isPrime(value))).toEqual([2, 3, 97]);
  expect([ExMath.sum(1, [2, [3, 4]]), ExMath.average(1, 2, 6), ExMath.average([1, 2, 6])]).toEqual([10, 3, 3]);
  expect([ExMath.sumArithProg1(2, 4, 3), ExMath.sumArithProg2(2, 11, 4), ExMath.getSlope(1, 1, 3, 5)]).toEqual([26, 26, 2]);
  expect([ExMath.radianToAngle(Math.PI), ExMath.angleToRadian(180)]).toEqual([180, Math.PI]);
  expect([[0, 5], [7, 2], [5, 10]].map(([total, perPage]) => ExMath.maxPage(total, perPage))).toEqual([1, 4, 1]);
});

test('random draws keep to their range, and each comes once if asked to', () => {
  const draws = ExMath.randArray(200, 5, 1);
  expect([...new Set(draws)].sort()).toEqual([1, 2, 3, 4, 5]);
  expect(draws).toHaveLength(200);
  expect(ExMath.randArray(200, 1, 5, true).sort()).toEqual([1, 2, 3, 4, 5]);
  expect(ExMath.randArray(9, 1, 5, false, false).every((value) => !Number.isInteger(value) && value > 1 && value < 5)).toBe(true);
  expect(new Set(Array.from({ length: 99 }, () => ExMath.randValue('a', 'b')))).toEqual(new Set(['a', 'b']));
});

test.each<[name: string, (v: Vector2D) => unknown, result: unknown, left?: [x: number, y: number]]>([
  ['length', (v) => [v.length, v.lengthSQ, v.distSQ({ x: 0, y: 0 })], [5, 25, 25]],
  ['perp', (v) => [v.perp.x, v.perp.y], [-4, 3]],
  ['products', (v) => [v.dotProd({ x: 1, y: 2 }), v.crossProd({ x: 1, y: 2 })], [11, 2]],
  ['sign', (v) => [v.sign({ x: 0, y: 1 }), v.sign({ x: 1, y: 0 }), v.sign(v)], [1, -1, 1]],
  ['new vectors', (v) => [v.divide(2), v.multiply(2), Vector2D.add(v, v), Vector2D.sub(v, v)].map(String), ['1.5, y:2', '6, y:8', '6, y:8', '0, y:0'].map((xy) => `[Vector2D (x:${xy})]`)],
  ['equals', (v) => [v.equals({ x: 3, y: 4 }), v.equals({ x: 3, y: 5 })], [true, false]],
  ['limit', (v) => v.limit(2.5), undefined, [1.5, 2]],
  ['limit beyond', (v) => v.limit(6), undefined],
  ['setMag', (v) => v.setMag(10), undefined, [6, 8]],
  ['normalize', (v) => [v.isNormalized(), v.normalize().isNormalized()], [false, true], [0.6, 0.8]],
  ['reverse', (v) => v.reverse() === v, true, [-3, -4]],
  ['zero', (v) => [v.isZero(), v.zero().isZero()], [false, true], [0, 0]],
])('%s of the vector 3, 4', (_, act, result, [x, y] = [3, 4]) => {
  const vector = new Vector2D(3, 4);
  expect(act(vector)).toEqual(result);
  expect([vector.x, vector.y]).toEqual([expect.closeTo(x), expect.closeTo(y)]);
});

test('a vector is drawn from the origin', () => {
  const steps: unknown[] = [];
  const shape = new Proxy({} as Shape, { get: (_, name) => (...args: number[]) => (steps.push([name, ...args]), shape) });
  new Vector2D(3, 4).draw(shape, 0xff0000);
  expect(steps).toEqual([['stroke', 1, 0xff0000], ['moveTo', 0, 0], ['lineTo', 3, 4]]);
});

test('bits and majorities', () => {
  expect([0, 1, 2, 31].map((bit) => BitUnit.chekcBoolByIndex(0b101 | (1 << 31), bit))).toEqual([true, false, true, true]);
  expect([[2, 1, 2], [1, 2], [3], [], undefined].map((list) => MoreThanHalfNum.search(list))).toEqual([2, 0, 3, 0, 0]);
});
