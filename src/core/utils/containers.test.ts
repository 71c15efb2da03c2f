import { expect, test } from 'vitest';
import { registerClass } from '../../platform/registry';
import { ArrayUtils } from './ArrayUtils';
import { ComponentPool } from './ComponentPool';
import { Dictionary } from './Dictionary';
import { ObjectPool } from './ObjectPool';
import { ObjectUtils } from './ObjectUtils';
import { SimpleMap } from './SimpleMap';

test('a dictionary lists whole numbers first and counts each key once', () => {
  const dictionary = new Dictionary<number>();
  for (const [i, key] of ['b', 2, 'a', 1, 'b'].entries()) dictionary.insert(key, i);
  expect(dictionary.keys).toEqual(['1', '2', 'b', 'a']);
  expect(dictionary.values).toEqual([3, 1, 4, 2]);
  expect(dictionary.find('2')).toBe(1);
  expect(dictionary.contains('constructor')).toBe(false);
  expect(dictionary.remove('toString')).toBe(false);
  expect(dictionary.remove(2)).toBe(true);
  expect(dictionary.length).toBe(3);
});

test('a map may lose entries while it is walked', () => {
  const map = new SimpleMap<unknown, number>();
  const key = {};
  for (const [i, k] of [1, '1', key, null].entries()) map.set(k, i);
  map.set(1, 9);
  const walked: unknown[] = [];
  map.forEach((k, value) => {
    walked.push([k, value]);
    map.delete(k);
    map.delete('1');
  });
  expect(walked).toEqual([[null, 3], [key, 2], [1, 9]]);
});

const { NUMERIC, DESCENDING, CASEINSENSITIVE, DEFAULT } = ArrayUtils;
const items = [{ n: '10', s: 'b', i: 0 }, { n: '9.5', s: 'B', i: 1 }, { n: 9, s: 'a', i: 2 }, { n: 'x', s: 'a', i: 3 }];
test.each([
  ['n', DEFAULT, [0, 2, 1, 3]],
  ['n', NUMERIC, [3, 1, 2, 0]],
  ['n', NUMERIC | DESCENDING, [0, 1, 2, 3]],
  ['s', CASEINSENSITIVE, [2, 3, 0, 1]],
  [['s', 'n'], DESCENDING, [0, 2, 3, 1]],
  [['s', 'n'], [DEFAULT, NUMERIC], [1, 3, 2, 0]],
])('sorts by %s with %j', (keys, options, order) => {
  expect(ArrayUtils.sortOn([...items], keys, options).map((item) => item.i)).toEqual(order);
});

test('shuffling keeps every item', () => {
  const list = Array.from({ length: 100 }, (_, i) => i);
  const shuffled = ArrayUtils.shuffle([...list]);
  expect(shuffled).not.toEqual(list);
  expect(shuffled.sort((a, b) => a - b)).toEqual(list);
});

test('a component pool lends the first free instance and grows by its step', () => {
  registerClass('Coin', class {});
  ComponentPool.initialize(2, 2, 'Coin');
  const [a, b, c] = [1, 2, 3].map(() => ComponentPool.getComponent('Coin')!);
  expect(new Set([a, b, c]).size).toBe(3);
  ComponentPool.disposeComponent(b, 'Coin');
  expect(ComponentPool.getComponent('Coin')).toBe(b);
  ComponentPool.initialize(2, 0, 'Coin');
  expect(ComponentPool.getComponent('Coin')).toBeDefined();
  expect(ComponentPool.getComponent('Coin')).toBeUndefined();
});

test('an object that is returned twice is handed out once', () => {
  class Mark {
    constructor(readonly name = '') {}
  }
  const pool = ObjectPool.instance;
  const [a, b] = [pool.getOne(Mark), pool.getOne(Mark)];
  for (const mark of [a, b, a]) pool.destory(mark);
  expect(pool.getOne(Mark, 'new').name).toBe('new');
  expect([pool.getOne(Mark), pool.getOne(Mark)]).toEqual([b, a]);
  expect([a, b]).not.toContain(pool.getOne(Mark));
});

test('records take whole numbers where they hold numbers', () => {
  const record = { a: 0, b: 0, c: '', d: undefined };
  expect(ObjectUtils.copyPlainObjectProperties({ a: '12.7', b: -1.5, c: 3.9, d: '4', e: 1.5 }, record)).toEqual({ a: 12, b: -2, c: 3.9, d: '4', e: 1.5 });
});
