import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, request } from '../../net/messages';
import prop from './prop.messages';

/** The bag and the use of items. */
export class PropEventType extends noticesOf(prop) {
  static readonly OPEN_PROP = 'open_prop';
  /** Redraws the bag on the tab `type`. */
  static readonly UPDATE_PROP: EventName<[param: { type: number }]> = 'update_prop';
  static readonly REFRESH_EQUIP_INLAY_VIEW: EventName<[]> = 'refresh_inlay_equip_view';
  static readonly INLAY_TAKEON_STONE: EventName<[param: { stone: number }]> = 'inlay_takeon_stone';
  static readonly NET_COMM_PROPUSE_BOXTYPE_REPLAY: EventName<[param: { type: number }]> = 'NET_COMM_PROPUSE_BOXTYPE_REPLAY';
  static readonly NET_COMM_HORSE_DROP_REQUEST = request('NET_COMM_HORSE_DROP');
  static readonly NET_COMM_HORSE_DROP_REPLAY: EventName<[]> = 'NET_COMM_HORSE_DROP_REPLAY';
  static readonly NET_COMM_BUY_GIFT_BAG_PROP_REPLAY: EventName<[]> = 'NET_COMM_BUY_GIFT_BAG_PROP_REPLAY';
}
