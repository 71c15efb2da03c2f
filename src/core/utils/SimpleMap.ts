/** Values by any key: an object, a callback, a number, or none. */
export class SimpleMap<K, V> {
  private readonly map = new Map<K, V>();

  hasKey(key: K): boolean {
    return this.map.has(key);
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

  clear(): void {
    this.map.clear();
  }
}
