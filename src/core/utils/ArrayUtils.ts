import { ObjectUtils } from './ObjectUtils';

/** A list whose items may themselves be such lists. */
export type Nested<T> = readonly (T | Nested<T>)[];

/** How a field is sorted; the options combine with `|`. */
const DEFAULT = 0;
const CASEINSENSITIVE = 1;
const DESCENDING = 2;
const NUMERIC = 4;

export class ArrayUtils {
  static readonly DEFAULT = DEFAULT;
  static readonly CASEINSENSITIVE = CASEINSENSITIVE;
  static readonly DESCENDING = DESCENDING;
  /** Compares whole numbers, also those written as text. */
  static readonly NUMERIC = NUMERIC;

  /** Sorts the list itself by one field or by several, each with its own options. Equal items keep their order. */
  static sortOn<T>(list: T[], keys: string | string[], options: number | number[] = DEFAULT): T[] {
    const names = [keys].flat();
    const flags = Array.isArray(options) ? options : [options];
    this.fixOptionsArr(names, flags);
    return list.sort((a: any, b: any) => {
      for (const [i, name] of names.entries()) {
        const order = this.compareFun(a[name], b[name], flags[i]);
        if (order) return order;
      }
      return 0;
    });
  }

  /** Sorts by the remaining keys as texts. */
  static fixOptionsArr(keys: readonly string[], options: number[]): void {
    while (options.length < keys.length) options.push(DEFAULT);
  }

  static compareFun(a: unknown, b: unknown, flags: number): number {
    const read = flags & NUMERIC ? wholeNumber : flags & CASEINSENSITIVE ? (value: unknown) => String(value).toLowerCase() : String;
    const [x, y] = [read(a), read(b)];
    if (x === y) return 0;
    return x > y === !(flags & DESCENDING) ? 1 : -1;
  }

  static getRandItem<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(Math.random() * list.length)];
  }

  /** Puts the list itself into a random order. */
  static shuffle<T>(list: T[]): T[] {
    for (let i = list.length; i > 1; ) {
      const j = Math.floor(Math.random() * i--);
      this.swapItem(list, i, j);
    }
    return list;
  }

  static findMaxValue(numbers: readonly number[]): number {
    return numbers.reduce((max, number) => Math.max(max, number), -Infinity);
  }

  static findMinValue(numbers: readonly number[]): number {
    return numbers.reduce((min, number) => Math.min(min, number), Infinity);
  }

  /** The item whose fields add up to most; the first of several. */
  static getMaxItemOn<T extends object>(list: readonly T[], ...fields: string[]): T {
    return list.reduce((best, item) => (ObjectUtils.sumProperties(item, fields) > ObjectUtils.sumProperties(best, fields) ? item : best));
  }

  static contains<T>(list: readonly T[], item: T): boolean {
    return list.indexOf(item) >= 0;
  }

  /** Adds an item unless it is there. */
  static unipush<T>(list: T[], item: T): void {
    if (!this.contains(list, item)) list.push(item);
  }

  /** Takes every repetition out of the list itself. */
  static unique<T>(list: T[]): T[] {
    for (let i = list.length - 1; i > 0; i--) if (list.lastIndexOf(list[i], i - 1) >= 0) list.splice(i, 1);
    return list;
  }

  /** Takes the first such item out of the list and gives it back; nothing if there is none. */
  static removeItem<T>(list: T[], item: T): T | undefined {
    const at = list.indexOf(item);
    return at < 0 ? undefined : list.splice(at, 1)[0];
  }

  static swapItem(list: unknown[], i: number, j: number): void {
    [list[i], list[j]] = [list[j], list[i]];
  }

  /** Adds what lists within lists hold to `out`. */
  static flatten<T>(list: Nested<T>, out: T[] = []): T[] {
    for (const item of (list as unknown[]).flat(Infinity)) out.push(item as T);
    return out;
  }

  /** A copy in which the gaps of a list are items without a value. */
  static transformBlankElementToUndefine<T>(list: readonly T[]): (T | undefined)[] {
    return Array.from(list);
  }

  static transformArrayLikeObjectToArray<T>(items: ArrayLike<T>): T[] {
    return Array.from(items);
  }
}

/** What is no number comes before all numbers. */
const wholeNumber = (value: unknown): number => {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? -Infinity : number;
};
