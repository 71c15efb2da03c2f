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
    const flags = [options].flat();
    return list.sort((a: any, b: any) => {
      for (const [i, name] of names.entries()) {
        const order = this.compareFun(a[name], b[name], flags[i] ?? DEFAULT);
        if (order) return order;
      }
      return 0;
    });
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
      [list[i], list[j]] = [list[j], list[i]];
    }
    return list;
  }
}

/** What is no number comes before all numbers. */
const wholeNumber = (value: unknown): number => {
  const number = parseInt(String(value), 10);
  return Number.isNaN(number) ? -Infinity : number;
};
