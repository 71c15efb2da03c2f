import { ArrayUtils, type Nested } from './ArrayUtils';

export class ExMath {
  /** Degrees in a radian. */
  static readonly UNIT_RADIAN = 180 / Math.PI;
  /** Radians in a degree. */
  static readonly UNIT_ANGLE = Math.PI / 180;

  /** A random whole number between the two, whichever is larger; the ends come half as often as the others. */
  static random(a: number, b: number, round = true): number {
    const value = Math.min(a, b) + Math.random() * Math.abs(b - a);
    return round ? Math.round(value) : value;
  }

  static randValue<T>(...values: T[]): T {
    return ArrayUtils.getRandItem(values)!;
  }

  /** Several random numbers. Where each may come only once, there may be fewer. */
  static randArray(count: number, a: number, b: number, unique = false, round = true): number[] {
    const drawn = Array.from({ length: count }, () => this.random(a, b, round));
    return unique ? ArrayUtils.unique(drawn) : drawn;
  }

  /** The numbers from the smaller to the larger. */
  static valuesArray(a: number, b: number, step = 1): number[] {
    const from = Math.min(a, b);
    return Array.from({ length: Math.floor(Math.abs(b - a) / step) + 1 }, (_, i) => from + i * step);
  }

  static randSign(): 1 | -1 {
    return Math.random() > 0.5 ? 1 : -1;
  }

  static clamp(value: number, low: number, high: number): number {
    return Math.max(low, Math.min(value, high));
  }

  /** The number of pages, at least `min`. */
  static maxPage(total: number, perPage: number, min = 1): number {
    return Math.max(Math.ceil(total / perPage), min);
  }

  static getDistance(a: { x: number; y: number }, b: { x: number; y: number }): number {
    return Math.hypot(a.x - b.x, a.y - b.y);
  }

  static getSlope(x1: number, y1: number, x2: number, y2: number): number {
    return (y2 - y1) / (x2 - x1);
  }

  static radianToAngle(radians: number): number {
    return radians * this.UNIT_RADIAN;
  }

  static angleToRadian(degrees: number): number {
    return degrees * this.UNIT_ANGLE;
  }

  /** The whole part, once the number is rounded to some decimals: 2.96 with one gives 3. */
  static fixedNumber(value: number, decimals: number): number {
    return Math.trunc(Number(value.toFixed(decimals)));
  }

  /** Writes a number that is written in one radix in another. */
  static toRadix(value: number | string, from: number, to: number): string {
    return (from === 10 ? Math.floor(Number(value)) : parseInt(String(value), from)).toString(to);
  }

  /** The sum of numbers that grow by the same difference, by the first of them. */
  static sumArithProg1(first: number, count: number, difference: number): number {
    return first * count + (count * (count - 1) * difference) / 2;
  }

  /** The same by the first and the last. */
  static sumArithProg2(first: number, last: number, count: number): number {
    return ((first + last) * count) / 2;
  }

  static isEven(value: number): boolean {
    return value % 2 === 0;
  }

  static isPrime(value: number): boolean {
    if (value < 3 || this.isEven(value)) return value === 2;
    for (let i = 3; i * i <= value; i += 2) if (value % i === 0) return false;
    return true;
  }

  /** Adds up numbers, also those within lists. */
  static sum(...numbers: Nested<number>): number {
    return ArrayUtils.flatten(numbers).reduce((sum, number) => sum + number, 0);
  }

  static average(...numbers: Nested<number>): number {
    return this.sum(numbers) / ArrayUtils.flatten(numbers).length;
  }
}
