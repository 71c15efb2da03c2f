export class ObjectUtils {
  /** Fills a record. A field that it holds as a number receives a whole number, rounded down; any other takes the value as it is. */
  static copyPlainObjectProperties<T extends object>(source: object, target: T): T {
    const from = source as Record<string, unknown>;
    const into = target as Record<string, unknown>;
    for (const key in from) into[key] = typeof into[key] === 'number' ? Math.floor(Number(from[key])) : from[key];
    return target;
  }
}
