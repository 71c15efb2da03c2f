import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** The shop and the markets of cities. */
export class ShopEventType {
  static readonly OPEN_SHOP = 'open_shop';
  /** Turns the shop to the tab `type`. */
  static readonly UPDATE_SHOP: EventName<[param: { type: number }]> = 'update_shop';
  /** Shows the goods of a city's market. */
  static readonly UPDATE_NPCSHOP: EventName<[goods: Reply<'NET_COMM_NPCSHOP_ITEM'> & { shopType: number }]> = 'update_npcshop';
  /** What the player can pay with changed. */
  static readonly REFRESH_MONEY: EventName<[]> = 'refresh_money';
  static readonly NET_COMM_SHOPBUYPROP_REQUEST = request('NET_COMM_SHOPBUYPROP');
  static readonly NET_COMM_SHOPBUYPROP_REPLAY: EventName<[]> = 'NET_COMM_SHOPBUYPROP_REPLAY';
  static readonly NET_COMM_SHOPEXCHANGEPROP_REQUEST = request('NET_COMM_SHOPEXCHANGEPROP');
  static readonly NET_COMM_NPCSHOP_BUY_REQUEST = request('NET_COMM_NPCSHOP_BUY');
  static readonly NET_COMM_NPCSHOP_ITEM_REQUEST = request('NET_COMM_NPCSHOP_ITEM');
  static readonly NET_COMM_NPCSHOP_ITEM_REPLAY: EventName<[reply: Reply<'NET_COMM_NPCSHOP_ITEM'>]> = 'NET_COMM_NPCSHOP_ITEM_REPLAY';
}
