import type { EventName } from '../../core/GEventDispatcher';

/** Reservations. `kind` is one of OrderDefine; the replies carry the server's result. */
export class OrderEventType {
  static readonly OPEN_ORDER = 'open_order';
  static readonly NET_COMM_ORDER_USER_INFO_REQUEST: EventName<[param: { kind: number; level: number }]> = 'NET_COMM_ORDER_USER_INFO_REQUEST';
  static readonly NET_COMM_ORDER_USER_INFO_REPLAY: EventName<[result: number]> = 'NET_COMM_ORDER_USER_INFO_REPLAY';
  static readonly NET_COMM_ORDER_USER_JOIN_REQUEST: EventName<[param: { kind: number; level: number; gens: number[]; inspire: number }]> =
    'NET_COMM_ORDER_USER_JOIN_REQUEST';
  static readonly NET_COMM_ORDER_USER_JOIN_REPLAY: EventName<[result: number]> = 'NET_COMM_ORDER_USER_JOIN_REPLAY';
  static readonly NET_COMM_ORDER_USER_RECALL_REQUEST: EventName<[param: { kind: number; level: number }]> = 'NET_COMM_ORDER_USER_RECALL_REQUEST';
  static readonly NET_COMM_ORDER_USER_RECALL_REPLAY: EventName<[result: number]> = 'NET_COMM_ORDER_USER_RECALL_REPLAY';
}
