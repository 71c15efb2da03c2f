/** What the player has reserved, by the kinds of OrderDefine. */
export class OrderDataCache {
  private static _instance?: OrderDataCache;
  static get instance(): OrderDataCache {
    return (this._instance ??= new OrderDataCache());
  }

  private _currentKind = 0;
  private _currentOperate = 0;
  private _currentOrders: Record<number, number> = {};

  /** The kind that was asked about last; the replies name none. */
  get currentKind(): number {
    return this._currentKind;
  }

  get currentOperate(): number {
    return this._currentOperate;
  }

  setCurrentOperate(kind: number, operate: number): void {
    this._currentKind = kind;
    this._currentOperate = operate;
  }

  /** The flag is 1 for a reservation. */
  addOrderKind(kind: number, flag: number): void {
    this._currentOrders[kind] = flag;
  }

  hasOrderKind(kind: number): boolean {
    return this._currentOrders[kind] === 1;
  }
}
