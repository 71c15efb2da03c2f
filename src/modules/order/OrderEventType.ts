import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Reservations. `kind` is one of OrderDefine; the replies carry the server's result and the kind that it is about. */
export class OrderEventType {
  static readonly OPEN_ORDER = 'open_order';
  static readonly NET_COMM_ORDER_USER_INFO_REQUEST = request('NET_COMM_ORDER_USER_INFO');
  static readonly NET_COMM_ORDER_USER_INFO_REPLAY: EventName<[result: number, kind: number]> = 'NET_COMM_ORDER_USER_INFO_REPLAY';
  static readonly NET_COMM_ORDER_USER_JOIN_REQUEST = request('NET_COMM_ORDER_USER_JOIN');
  static readonly NET_COMM_ORDER_USER_JOIN_REPLAY: EventName<[result: number, kind: number]> = 'NET_COMM_ORDER_USER_JOIN_REPLAY';
  static readonly NET_COMM_ORDER_USER_RECALL_REQUEST = request('NET_COMM_ORDER_USER_RECALL');
  static readonly NET_COMM_ORDER_USER_RECALL_REPLAY: EventName<[result: number, kind: number]> = 'NET_COMM_ORDER_USER_RECALL_REPLAY';
}
