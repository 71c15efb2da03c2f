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
    return this.items[key] != null;
  }

  find(key: string | number): T | undefined {
    return this.items[key];
  }

  insert(key: string | number, value: T): void {
    if (!(key in this.items)) this.count++;
    this.items[key] = value;
  }

  remove(key: string | number): boolean {
    if (!(key in this.items)) return false;
    delete this.items[key];
    this.count--;
    return true;
  }
}
