import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The trade house and mail between players. */
export class TradeEventType {
  static readonly OPEN_TRADE = 'open_trade';
  static readonly NET_COMM_TRADE_EQUIP_LIST_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_TRADE_EQUIP_LIST_REQUEST';
  static readonly NET_COMM_TRADE_EQUIP_LIST_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_EQUIP_LIST'>]> = 'NET_COMM_TRADE_EQUIP_LIST_REPLAY';
  static readonly NET_COMM_TRADE_RESOURCE_LIST_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_TRADE_RESOURCE_LIST_REQUEST';
  static readonly NET_COMM_TRADE_RESOURCE_LIST_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_RESOURCE_LIST'>]> =
    'NET_COMM_TRADE_RESOURCE_LIST_REPLAY';
  static readonly NET_COMM_TRADE_EQUIP_BUY_REQUEST: EventName<[param: { order: number; password: string }]> = 'NET_COMM_TRADE_EQUIP_BUY_REQUEST';
  static readonly NET_COMM_TRADE_EQUIP_BUY_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_EQUIP_BUY'>]> = 'NET_COMM_TRADE_EQUIP_BUY_REPLAY';
  static readonly NET_COMM_TRADE_RESOURCE_SELL_REQUEST: EventName<[param: { order: number; password: string }]> =
    'NET_COMM_TRADE_RESOURCE_SELL_REQUEST';
  static readonly NET_COMM_TRADE_RESOURCE_SELL_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_RESOURCE_SELL'>]> =
    'NET_COMM_TRADE_RESOURCE_SELL_REPLAY';
  static readonly NET_COMM_TRADE_EQUIP_ORDER_REQUEST: EventName<[param: { equip: number; type: number; money: number; password: string }]> =
    'NET_COMM_TRADE_EQUIP_ORDER_REQUEST';
  static readonly NET_COMM_TRADE_EQUIP_ORDER_REPLAY: EventName<[]> = 'NET_COMM_TRADE_EQUIP_ORDER_REPLAY';
  static readonly NET_COMM_TRADE_RESOURCE_ORDER_REQUEST: EventName<[param: { type: number; num: number; price: number; password: string }]> =
    'NET_COMM_TRADE_RESOURCE_ORDER_REQUEST';
  static readonly NET_COMM_TRADE_RESOURCE_ORDER_REPLAY: EventName<[]> = 'NET_COMM_TRADE_RESOURCE_ORDER_REPLAY';
  static readonly NET_COMM_TRADE_RESOURCE_CHECKORDER_REQUEST: EventName<[]> = 'NET_COMM_TRADE_RESOURCE_CHECKORDER_REQUEST';
  static readonly NET_COMM_TRADE_RESOURCE_CHECKORDER_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_RESOURCE_CHECKORDER'>]> =
    'NET_COMM_TRADE_RESOURCE_CHECKORDER_REPLAY';
  static readonly NET_COMM_TRADE_EQUIP_CHECKORDER_REQUEST: EventName<[]> = 'NET_COMM_TRADE_EQUIP_CHECKORDER_REQUEST';
  static readonly NET_COMM_TRADE_EQUIP_CHECKORDER_REPLAY: EventName<[orders: Reply<'NET_COMM_TRADE_EQUIP_CHECKORDER'>['arr']]> =
    'NET_COMM_TRADE_EQUIP_CHECKORDER_REPLAY';
  static readonly NET_COMM_TRADE_EQUIP_CANCEL_REQUEST: EventName<[param: { order: number }]> = 'NET_COMM_TRADE_EQUIP_CANCEL_REQUEST';
  static readonly NET_COMM_TRADE_EQUIP_CANCEL_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_EQUIP_CANCEL'>]> = 'NET_COMM_TRADE_EQUIP_CANCEL_REPLAY';
  static readonly NET_COMM_TRADE_RESOURCE_CANCEL_REQUEST: EventName<[param: { order: number }]> = 'NET_COMM_TRADE_RESOURCE_CANCEL_REQUEST';
  static readonly NET_COMM_TRADE_RESOURCE_CANCEL_REPLAY: EventName<[reply: Reply<'NET_COMM_TRADE_RESOURCE_CANCEL'>]> =
    'NET_COMM_TRADE_RESOURCE_CANCEL_REPLAY';
  static readonly NET_COMM_PROP_TRADE_INFO_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_PROP_TRADE_INFO_REQUEST';
  static readonly NET_COMM_PROP_TRADE_INFO_REPLAY: EventName<[
    page: { pageId: number; pageNum: number; arr: Reply<'NET_COMM_PROP_TRADE_INFO'>['arr'] }
  ]> = 'NET_COMM_PROP_TRADE_INFO_REPLAY';
  static readonly NET_COMM_PROP_SELL_TRADE_REQUEST: EventName<[param: {
    nType: number; num: number; money: number; password: string; nKind: number; nPropID: number;
  }]> = 'NET_COMM_PROP_SELL_TRADE_REQUEST';
  static readonly NET_COMM_PROP_SELL_TRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_PROP_SELL_TRADE'>]> = 'NET_COMM_PROP_SELL_TRADE_REPLAY';
  static readonly NET_COMM_PROP_BUY_TRADE_REQUEST: EventName<[param: { order: number; password: string }]> = 'NET_COMM_PROP_BUY_TRADE_REQUEST';
  static readonly NET_COMM_PROP_BUY_TRADE_REPLAY: EventName<[reply: Reply<'NET_COMM_PROP_BUY_TRADE'>]> = 'NET_COMM_PROP_BUY_TRADE_REPLAY';
  static readonly NET_COMM_PROP_SELF_TRADE_LIST_REQUEST: EventName<[]> = 'NET_COMM_PROP_SELF_TRADE_LIST_REQUEST';
  static readonly NET_COMM_PROP_SELF_TRADE_LIST_REPLAY: EventName<[reply: Reply<'NET_COMM_PROP_SELF_TRADE_LIST'>]> =
    'NET_COMM_PROP_SELF_TRADE_LIST_REPLAY';
  static readonly NET_COMM_PROP_SELL_CANCEL_REQUEST: EventName<[param: { order: number }]> = 'NET_COMM_PROP_SELL_CANCEL_REQUEST';
  static readonly NET_COMM_PROP_SELL_CANCEL_REPLAY: EventName<[reply: Reply<'NET_COMM_PROP_SELL_CANCEL'>]> = 'NET_COMM_PROP_SELL_CANCEL_REPLAY';
  static readonly NET_COMM_PROP_MAIL_SEND_REQUEST: EventName<[param: { nType: number; name: string; password: string }]> =
    'NET_COMM_PROP_MAIL_SEND_REQUEST';
  static readonly NET_COMM_PROP_MAIL_SEND_REPLAY: EventName<[]> = 'NET_COMM_PROP_MAIL_SEND_REPLAY';
  static readonly NET_COMM_HORSE_MAIL_SEND_REQUEST: EventName<[param: { nPropID: number; name: string; password: string }]> =
    'NET_COMM_HORSE_MAIL_SEND_REQUEST';
  static readonly NET_COMM_HORSE_MAIL_SEND_REPLAY: EventName<[]> = 'NET_COMM_HORSE_MAIL_SEND_REPLAY';
  static readonly NET_COMM_HORSE_MAIL_RECEIVED_REQUEST: EventName<[]> = 'NET_COMM_HORSE_MAIL_RECEIVED_REQUEST';
  static readonly NET_COMM_HORSE_MAIL_RECEIVED_REPLAY: EventName<[]> = 'NET_COMM_HORSE_MAIL_RECEIVED_REPLAY';
}
