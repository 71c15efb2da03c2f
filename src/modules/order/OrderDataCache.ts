import { onePerLord } from '../../core/single';

/** For what the player has reserved a place, by the kinds of OrderDefine, and who waits there. */
export class OrderDataCache {
  static get instance(): OrderDataCache {
    return onePerLord(this);
  }

  private readonly kinds = new Map<number, readonly number[]>();

  /** The flag is above 0 for a reservation. */
  addOrderKind(kind: number, flag: number, generals = this.kinds.get(kind) ?? []): void {
    if (flag > 0) this.kinds.set(kind, generals);
    else this.kinds.delete(kind);
  }

  hasOrderKind(kind: number): boolean {
    return this.kinds.has(kind);
  }

  /** The contest is over, and the reservation used up. Gives the generals who waited for it. */
  release(kind: number): readonly number[] {
    const generals = this.kinds.get(kind) ?? [];
    this.kinds.delete(kind);
    return generals;
  }
}
