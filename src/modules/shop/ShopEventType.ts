import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import shop from './shop.messages';

/** The shop and the markets of cities. */
export class ShopEventType extends noticesOf(shop) {
  static readonly OPEN_SHOP = 'open_shop';
  /** Turns the shop to the tab `type`. */
  static readonly UPDATE_SHOP: EventName<[param: { type: number }]> = 'update_shop';
  /** Shows the goods of a city's market. */
  static readonly UPDATE_NPCSHOP: EventName<[goods: Reply<'NET_COMM_NPCSHOP_ITEM'> & { shopType: number }]> = 'update_npcshop';
  /** What the player can pay with changed. */
  static readonly REFRESH_MONEY: EventName<[]> = 'refresh_money';
  static readonly NET_COMM_SHOPBUYPROP_REPLAY: EventName<[]> = 'NET_COMM_SHOPBUYPROP_REPLAY';
  static readonly NET_COMM_NPCSHOP_ITEM_REPLAY: EventName<[reply: Reply<'NET_COMM_NPCSHOP_ITEM'>]> = 'NET_COMM_NPCSHOP_ITEM_REPLAY';
}
