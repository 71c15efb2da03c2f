import { beforeEach, expect, test } from 'vitest';
import type { Shape } from '../../platform/controls/Shape';
import { GraphicsUtils } from './GraphicsUtils';

/** Writes down what is drawn on it. */
let steps: [string, ...number[]][];
const shape = new Proxy({} as Shape, {
  has: (_, name) => name === 'moveTo',
  get: (_, name: string) => (...args: number[]) => {
    steps.push([name, ...args.map((n) => Math.round(n * 100) / 100)]);
    return shape;
  },
});
const drawn = (name: string): number[][] => steps.filter(([step]) => step === name).map(([, ...args]) => args);
beforeEach(() => void (steps = []));

test('a rectangle without colours is none; one that cannot be seen is still there to be touched', () => {
  GraphicsUtils.drawRect(shape);
  expect(steps).toEqual([]);
  GraphicsUtils.drawRect({}, 1, 2, 30, 40, 0xffff00);
  GraphicsUtils.drawRect({ graphics: shape }, 1, 2, 30, 40, 0xffff00, 0);
  expect(steps).toEqual([['fill', 0xffff00, 0], ['rect', 1, 2, 30, 40]]);
});

test('the last band is cut at the edge', () => {
  GraphicsUtils.drawAlert(shape, 0, 10, 100, 50);
  expect(drawn('rect')).toEqual([[0, 10, 100, 23], [0, 33, 100, 23], [0, 56, 100, 4]]);
});

test('dashed lines end with a dash', () => {
  expect(GraphicsUtils.getDashScale(100, 5, 5)).toBe(1.05);
  GraphicsUtils.drawHDashLine(shape, 0, 0, 100);
  expect(drawn('lineTo').at(-1)).toEqual([99.75, 0]);
});

test('stars point upwards, and a whole sector is a circle', () => {
  GraphicsUtils.drawStar(shape, 0, 0, 2, 5, 10);
  expect(steps).toEqual([]);
  GraphicsUtils.drawStar(shape, 0, 0, 5, 5, 10);
  expect(drawn('moveTo')).toEqual([[0, -10]]);
  GraphicsUtils.drawSector(shape, 0, 0, 10, 360);
  expect(drawn('circle')).toEqual([[0, 0, 10]]);
});
