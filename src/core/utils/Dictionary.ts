/** Values by text key. Whole numbers come first and rising, the other keys in the order in which they were inserted. */
export class Dictionary<T = any> {
  // Without a prototype, so that a player may be called "constructor".
  private items: Record<string, T> = Object.create(null);
  private count = 0;

  get length(): number {
    return this.count;
  }

  get keys(): string[] {
    return Object.keys(this.items);
  }

  get values(): T[] {
    return Object.values(this.items);
  }

  contains(key: string | number): boolean {
    return key in this.items;
  }

  find(key: string | number): T | undefined {
    return this.items[key];
  }

  /** A key without a value is none. */
  insert(key: string | number, value: T): void {
    if (value == null) return void this.remove(key);
    if (!this.contains(key)) this.count++;
    this.items[key] = value;
  }

  remove(key: string | number): boolean {
    if (!this.contains(key)) return false;
    delete this.items[key];
    this.count--;
    return true;
  }
}
