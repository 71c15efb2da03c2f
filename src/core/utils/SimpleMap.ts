type Test<K, V> = (key: K, value: V) => boolean;

/** Values by any key: an object, a callback, a number, or none. */
export class SimpleMap<K, V> {
  private readonly map = new Map<K, V>();

  hasKey(key: K): boolean {
    return this.map.has(key);
  }

  hasValue(value: V): boolean {
    return this.some((_, held) => held === value);
  }

  get(key: K): V | undefined {
    return this.map.get(key);
  }

  set(key: K, value: V): void {
    this.map.set(key, value);
  }

  delete(key: K): boolean {
    return this.map.delete(key);
  }

  /** From the newest entry to the oldest. The callback may delete entries. */
  forEach(callback: (key: K, value: V) => void, owner?: unknown): void {
    for (const [key, value] of [...this.map].reverse()) if (this.map.has(key)) callback.call(owner, key, value);
  }

  some(test: Test<K, V>, owner?: unknown): boolean {
    return !!this.filterOne(test, owner);
  }

  /** The oldest entry that passes. */
  filterOne(test: Test<K, V>, owner?: unknown): [K, V] | undefined {
    for (const entry of this.map) if (test.apply(owner, entry)) return entry;
    return undefined;
  }

  /** All that pass, the oldest first; nothing rather than an empty list. */
  filterAll(test: Test<K, V>, owner?: unknown): [K, V][] | undefined {
    const found = [...this.map].filter((entry) => test.apply(owner, entry));
    return found.length ? found : undefined;
  }

  clear(): void {
    this.map.clear();
  }
}
