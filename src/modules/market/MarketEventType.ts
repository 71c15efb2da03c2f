import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import market from './market.messages';

/** Buying and selling resources. */
export class MarketEventType extends noticesOf(market) {
  static readonly NET_COMM_MARKETBUY_REPLAY: EventName<[]> = 'NET_COMM_MARKETBUY_REPLAY';
  static readonly NET_COMM_MARKETSELL_REPLAY: EventName<[]> = 'NET_COMM_MARKETSELL_REPLAY';
}
