import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import order from './order.messages';

/** Reservations. `kind` is one of OrderDefine; the replies carry the server's result and the kind that it is about. */
export class OrderEventType extends noticesOf(order) {
  static readonly OPEN_ORDER = 'open_order';
  static readonly NET_COMM_ORDER_USER_INFO_REPLAY: EventName<[result: number, kind: number]> = 'NET_COMM_ORDER_USER_INFO_REPLAY';
  static readonly NET_COMM_ORDER_USER_JOIN_REPLAY: EventName<[result: number, kind: number]> = 'NET_COMM_ORDER_USER_JOIN_REPLAY';
  static readonly NET_COMM_ORDER_USER_RECALL_REPLAY: EventName<[result: number, kind: number]> = 'NET_COMM_ORDER_USER_RECALL_REPLAY';
}
