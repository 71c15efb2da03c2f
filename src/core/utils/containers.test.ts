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
  dictionary.insert('a', undefined!);
  dictionary.insert('c', undefined!);
  expect([dictionary.keys, dictionary.length]).toEqual([['1', 'b'], 2]);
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

test('a map finds entries by a test, the oldest first', () => {
  const map = new SimpleMap<string, number>();
  for (const [i, key] of ['a', 'b', 'c'].entries()) map.set(key, i);
  const odd = (_: string, value: number): boolean => value !== 1;
  const none = (): boolean => false;
  expect([map.filterOne(odd), map.filterAll(odd), map.some(odd), map.hasValue(2)]).toEqual([['a', 0], [['a', 0], ['c', 2]], true, true]);
  expect([map.filterOne(none), map.filterAll(none), map.some(none), map.hasValue(3)]).toEqual([undefined, undefined, false, false]);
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

test('options that are missing are filled up in the list that was given', () => {
  const options = [NUMERIC];
  ArrayUtils.sortOn([...items], ['n', 's'], options);
  expect(options).toEqual([NUMERIC, DEFAULT]);
});

test('lists', () => {
  const list = [1, 2, 1, 3, 2];
  expect(ArrayUtils.unique(list)).toBe(list);
  expect(list).toEqual([1, 2, 3]);
  for (const item of [3, 4]) ArrayUtils.unipush(list, item);
  expect([ArrayUtils.removeItem(list, 2), ArrayUtils.removeItem(list, 9), ArrayUtils.contains(list, 2)]).toEqual([2, undefined, false]);
  ArrayUtils.swapItem(list, 0, 2);
  expect(list).toEqual([4, 3, 1]);
  expect(ArrayUtils.flatten([1, [2, [3]], []], list)).toEqual([4, 3, 1, 1, 2, 3]);
  expect([ArrayUtils.findMaxValue(list), ArrayUtils.findMinValue(list), ArrayUtils.findMaxValue([]), ArrayUtils.findMinValue([])]).toEqual([4, 1, -Infinity, Infinity]);
  expect(Object.keys(ArrayUtils.transformBlankElementToUndefine([, 1, ,]))).toEqual(['0', '1', '2']);
  expect(ArrayUtils.transformArrayLikeObjectToArray({ length: 2, 0: 'a', 1: 'b' })).toEqual(['a', 'b']);
});

test('the best item by the sum of its fields', () => {
  const armies = [{ foot: 1, horse: 2 }, { foot: 3, horse: 1 }, { foot: 4, horse: 0 }];
  expect(ArrayUtils.getMaxItemOn(armies, 'foot', 'horse')).toBe(armies[1]);
  expect(ObjectUtils.sumProperties(armies[0], 'foot', [['horse']])).toBe(3);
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
  expect([a, b, a, null, 7].map((mark) => pool.destory(mark))).toEqual([true, true, true, false, false]);
  expect(pool.getOne(Mark, 'new').name).toBe('new');
  expect([pool.getOne(Mark), pool.getOne(Mark)]).toEqual([b, a]);
  expect([a, b]).not.toContain(pool.getOne(Mark));
});

test('records take whole numbers where they hold numbers', () => {
  const record = { a: 0, b: 0, c: '', d: undefined };
  expect(ObjectUtils.copyPlainObjectProperties({ a: '12.7', b: -1.5, c: 3.9, d: '4', e: 1.5 }, record)).toEqual({ a: 12, b: -2, c: 3.9, d: '4', e: 1.5 });
});

test('a copy is of the same class and has its own fields', () => {
  class Army {
    constructor(public men = 5) {}
  }
  const army = new Army(7);
  const copy = ObjectUtils.copyObject(army);
  army.men = 0;
  expect(copy).toBeInstanceOf(Army);
  expect(copy.men).toBe(7);
});
