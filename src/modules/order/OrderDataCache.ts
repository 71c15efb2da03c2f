/** For what the player has reserved a place, by the kinds of OrderDefine. */
export class OrderDataCache {
  private static _instance?: OrderDataCache;
  static get instance(): OrderDataCache {
    return (this._instance ??= new OrderDataCache());
  }

  private readonly kinds = new Set<number>();

  /** The flag is above 0 for a reservation. */
  addOrderKind(kind: number, flag: number): void {
    if (flag > 0) this.kinds.add(kind);
    else this.kinds.delete(kind);
  }

  hasOrderKind(kind: number): boolean {
    return this.kinds.has(kind);
  }
}
