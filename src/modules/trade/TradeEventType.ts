import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import trade from './trade.messages';

/** The trade house and mail between players. */
export class TradeEventType extends noticesOf(trade) {
  static readonly OPEN_TRADE = 'open_trade';
  static readonly NET_COMM_TRADE_EQUIP_LIST_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_EQUIP_LIST'>]> = 'NET_COMM_TRADE_EQUIP_LIST_REPLAY';
  static readonly NET_COMM_TRADE_RESOURCE_LIST_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_RESOURCE_LIST'>]> =
    'NET_COMM_TRADE_RESOURCE_LIST_REPLAY';
  static readonly NET_COMM_TRADE_EQUIP_BUY_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_EQUIP_BUY'>]> = 'NET_COMM_TRADE_EQUIP_BUY_REPLAY';
  static readonly NET_COMM_TRADE_RESOURCE_SELL_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_RESOURCE_SELL'>]> =
    'NET_COMM_TRADE_RESOURCE_SELL_REPLAY';
  static readonly NET_COMM_TRADE_EQUIP_ORDER_REPLAY: EventName<[]> = 'NET_COMM_TRADE_EQUIP_ORDER_REPLAY';
  static readonly NET_COMM_TRADE_RESOURCE_ORDER_REPLAY: EventName<[]> = 'NET_COMM_TRADE_RESOURCE_ORDER_REPLAY';
  static readonly NET_COMM_TRADE_RESOURCE_CHECKORDER_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_RESOURCE_CHECKORDER'>]> =
    'NET_COMM_TRADE_RESOURCE_CHECKORDER_REPLAY';
  static readonly NET_COMM_TRADE_EQUIP_CHECKORDER_REPLAY: EventName<[orders: Reply<'NET_COMM_TRADE_EQUIP_CHECKORDER'>['arr']]> =
    'NET_COMM_TRADE_EQUIP_CHECKORDER_REPLAY';
  static readonly NET_COMM_TRADE_EQUIP_CANCEL_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_EQUIP_CANCEL'>]> = 'NET_COMM_TRADE_EQUIP_CANCEL_REPLAY';
  static readonly NET_COMM_TRADE_RESOURCE_CANCEL_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_RESOURCE_CANCEL'>]> =
    'NET_COMM_TRADE_RESOURCE_CANCEL_REPLAY';
  static readonly NET_COMM_PROP_TRADE_INFO_REPLAY: EventName<[
    page: { pageId: number; pageNum: number; arr: Reply<'NET_COMM_PROP_TRADE_INFO'>['arr'] }
  ]> = 'NET_COMM_PROP_TRADE_INFO_REPLAY';
  static readonly NET_COMM_PROP_SELL_TRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_PROP_SELL_TRADE'>]> = 'NET_COMM_PROP_SELL_TRADE_REPLAY';
  static readonly NET_COMM_PROP_BUY_TRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_PROP_BUY_TRADE'>]> = 'NET_COMM_PROP_BUY_TRADE_REPLAY';
  static readonly NET_COMM_PROP_SELF_TRADE_LIST_REPLAY: EventName<[reply: Reply<'NET_COMM_PROP_SELF_TRADE_LIST'>]> =
    'NET_COMM_PROP_SELF_TRADE_LIST_REPLAY';
  static readonly NET_COMM_PROP_SELL_CANCEL_REPLAY: EventName<[reply: Reply<'NET_COMM_PROP_SELL_CANCEL'>]> = 'NET_COMM_PROP_SELL_CANCEL_REPLAY';
}
