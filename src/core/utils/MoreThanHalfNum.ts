export class MoreThanHalfNum {
  /** The value that fills more than half of the list, or 0. */
  static search<T>(list?: readonly T[]): T | 0 {
    return list?.find((value) => list.filter((other) => other === value).length * 2 > list.length) ?? 0;
  }
}
