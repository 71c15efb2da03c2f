import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Buying and selling resources. */
export class MarketEventType {
  static readonly NET_COMM_MARKETBUY_REQUEST = request('NET_COMM_MARKETBUY');
  static readonly NET_COMM_MARKETBUY_REPLAY: EventName<[]> = 'NET_COMM_MARKETBUY_REPLAY';
  static readonly NET_COMM_MARKETSELL_REQUEST = request('NET_COMM_MARKETSELL');
  static readonly NET_COMM_MARKETSELL_REPLAY: EventName<[]> = 'NET_COMM_MARKETSELL_REPLAY';
}
