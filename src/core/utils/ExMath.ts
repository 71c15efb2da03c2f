export class ExMath {
  /** A random whole number between the two, whichever is larger; the ends come half as often as the others. */
  static random(a: number, b: number, round = true): number {
    const value = Math.min(a, b) + Math.random() * Math.abs(b - a);
    return round ? Math.round(value) : value;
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
}
