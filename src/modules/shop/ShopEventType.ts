import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The shop and the markets of cities. */
export class ShopEventType {
  static readonly OPEN_SHOP = 'open_shop';
  /** Turns the shop to the tab `type`. */
  static readonly UPDATE_SHOP: EventName<[param: { type: number }]> = 'update_shop';
  /** Shows the goods of a city's market. */
  static readonly UPDATE_NPCSHOP: EventName<[goods: Reply<'NET_COMM_NPCSHOP_ITEM'> & { shopType: number }]> = 'update_npcshop';
  /** What the player can pay with changed. */
  static readonly REFRESH_MONEY: EventName<[]> = 'refresh_money';
  static readonly NET_COMM_SHOPBUYPROP_REQUEST: EventName<[param: { type: number; num: number; paytype: number; password: string }]> =
    'NET_COMM_SHOPBUYPROP_REQUEST';
  static readonly NET_COMM_SHOPBUYPROP_REPLAY: EventName<[]> = 'NET_COMM_SHOPBUYPROP_REPLAY';
  static readonly NET_COMM_SHOPBUYEQUIPMENT_REQUEST: EventName = 'NET_COMM_SHOPBUYEQUIPMENT_REQUEST';
  static readonly NET_COMM_SHOPBUYEQUIPMENT_REPLAY: EventName<[]> = 'NET_COMM_SHOPBUYEQUIPMENT_REPLAY';
  static readonly NET_COMM_SHOPEXCHANGEPROP_REQUEST: EventName<[param: { type: number; num: number; password: string }]> =
    'NET_COMM_SHOPEXCHANGEPROP_REQUEST';
  static readonly NET_COMM_SHOPEXCHANGEPROP_REPLAY: EventName<[]> = 'NET_COMM_SHOPEXCHANGEPROP_REPLAY';
  static readonly NET_COMM_SHOPEXCHANGEEQUIPMENT_REQUEST: EventName = 'NET_COMM_SHOPEXCHANGEEQUIPMENT_REQUEST';
  static readonly NET_COMM_SHOPEXCHANGEEQUIPMENT_REPLAY: EventName<[]> = 'NET_COMM_SHOPEXCHANGEEQUIPMENT_REPLAY';
  static readonly NET_COMM_UNIQUE_BUY_REQUEST: EventName = 'NET_COMM_UNIQUE_BUY_REQUEST';
  static readonly NET_COMM_UNIQUE_BUY_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_BUY_REPLAY';
  static readonly NET_COMM_NPCSHOP_BUY_REQUEST: EventName<[param: { type: number; level: number; prop: number; pay: number }]> =
    'NET_COMM_NPCSHOP_BUY_REQUEST';
  static readonly NET_COMM_NPCSHOP_BUY_REPLAY: EventName<[]> = 'NET_COMM_NPCSHOP_BUY_REPLAY';
  static readonly NET_COMM_NPCSHOP_ITEM_REQUEST: EventName<[param: { type: number; level: number }]> = 'NET_COMM_NPCSHOP_ITEM_REQUEST';
  static readonly NET_COMM_NPCSHOP_ITEM_REPLAY: EventName<[reply: Reply<'NET_COMM_NPCSHOP_ITEM'>]> = 'NET_COMM_NPCSHOP_ITEM_REPLAY';
}
