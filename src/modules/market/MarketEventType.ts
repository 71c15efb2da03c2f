import type { EventName } from '../../core/GEventDispatcher';

/** Buying and selling resources. */
export class MarketEventType {
  static readonly OPEN_MARKET = 'open_market';
  static readonly NET_COMM_MARKETBUY_REQUEST: EventName<[param: { nRice: number; nWood: number; nIron: number; nGold: number; password: string }]> =
    'NET_COMM_MARKETBUY_REQUEST';
  static readonly NET_COMM_MARKETBUY_REPLAY: EventName<[]> = 'NET_COMM_MARKETBUY_REPLAY';
  static readonly NET_COMM_MARKETSELL_REQUEST: EventName<[param: { nRice: number; nWood: number; nIron: number; password: string }]> =
    'NET_COMM_MARKETSELL_REQUEST';
  static readonly NET_COMM_MARKETSELL_REPLAY: EventName<[]> = 'NET_COMM_MARKETSELL_REPLAY';
}
