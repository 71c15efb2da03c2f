import type { Nested } from './ArrayUtils';

export class ObjectUtils {
  /** Fills a record. A field that it holds as a number receives a whole number, rounded down; any other takes the value as it is. */
  static copyPlainObjectProperties<T extends object>(source: object, target: T): T {
    const from = source as Record<string, unknown>;
    const into = target as Record<string, unknown>;
    for (const key in from) into[key] = typeof into[key] === 'number' ? Math.floor(Number(from[key])) : from[key];
    return target;
  }

  /** A new object of the same class with the same values. What they hold is not copied. */
  static copyObject<T extends object>(object: T): T {
    return this.copyOwnPropertiesFrom(Object.create(Object.getPrototypeOf(object)), object);
  }

  static copyOwnPropertiesFrom<T extends object>(target: T, source: object): T {
    return Object.assign(target, source);
  }

  /** What several fields add up to. Their names may come in lists. */
  static sumProperties(object: object, ...fields: Nested<string>): number {
    const names = (fields as unknown[]).flat(Infinity) as string[];
    return names.reduce((sum, name) => sum + (object as Record<string, number>)[name], 0);
  }
}
