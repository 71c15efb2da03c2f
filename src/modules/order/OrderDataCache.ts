import { announce } from '../../core/GEventDispatcher';
import { onePerLord } from '../../core/single';
import { ask } from '../../models/ask';
import { OrderEventType } from './OrderEventType';

/** Instead of a reservation: his army is in the contest. */
const PRESENT = -4;

/** For what the player has reserved a place, by the kinds of OrderDefine, and whom he sent there. */
export class OrderDataCache {
  static get instance(): OrderDataCache {
    return onePerLord(this);
  }

  private readonly flags = new Map<number, number>();
  private readonly sent = new Map<number, readonly number[]>();

  /** The flag is above 0 for a reservation. Once the contest has taken them in there is none, but they are still there. */
  addOrderKind(kind: number, flag: number): void {
    this.flags.set(kind, flag);
  }

  send(kind: number, generals: readonly number[]): void {
    this.sent.set(kind, generals);
  }

  hasOrderKind(kind: number): boolean {
    return (this.flags.get(kind) ?? 0) > 0;
  }

  /** Whether an army of his is in the contest. While the doors are open, it takes in whoever has a place. */
  hasArmy(kind: number, isOpen: boolean): boolean {
    return this.flags.get(kind) === PRESENT || (isOpen && this.hasOrderKind(kind));
  }

  /** They are free again. Gives those who were sent there. */
  release(kind: number): readonly number[] {
    const generals = this.sent.get(kind) ?? [];
    const isReserved = this.hasOrderKind(kind);
    this.flags.delete(kind);
    this.sent.delete(kind);
    // Buttons that still offer to call them back hear it.
    announce(OrderEventType.NET_COMM_ORDER_USER_INFO_REPLAY, 0, kind);
    // The place may be one in the next contest, for which they wait already.
    if (isReserved) {
      ask('NET_COMM_ORDER_USER_INFO', { kind, level: 0 });
      ask('NET_COMM_GENERALINFO');
      ask('NET_COMM_HORSEINFO');
    }
    return generals;
  }
}
