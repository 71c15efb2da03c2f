import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** The bag and the use of items. */
export class PropEventType {
  static readonly OPEN_PROP = 'open_prop';
  /** Redraws the bag on the tab `type`. */
  static readonly UPDATE_PROP: EventName<[param: { type: number }]> = 'update_prop';
  static readonly REFRESH_EQUIP_INLAY_VIEW: EventName<[]> = 'refresh_inlay_equip_view';
  static readonly INLAY_TAKEON_STONE: EventName<[param: { stone: number }]> = 'inlay_takeon_stone';
  static readonly NET_COMM_PROPUSE_RESPACK_REQUEST = request('NET_COMM_PROPUSE_RESPACK');
  static readonly NET_COMM_PROPUSE_DELAYTYPE_REQUEST = request('NET_COMM_PROPUSE_DELAYTYPE');
  static readonly NET_COMM_PROPOVERDUE_REQUEST = request('NET_COMM_PROPOVERDUE');
  static readonly NET_COMM_PROPUSE_RESSPEEDUP_REQUEST = request('NET_COMM_PROPUSE_RESSPEEDUP');
  static readonly NET_COMM_PROPUSE_BOXTYPE_REQUEST = request('NET_COMM_PROPUSE_BOXTYPE');
  static readonly NET_COMM_PROPUSE_BOXTYPE_REPLAY: EventName<[param: { type: number }]> = 'NET_COMM_PROPUSE_BOXTYPE_REPLAY';
  static readonly NET_COMM_PROPUSE_REFIRE_REQUEST = request('NET_COMM_PROPUSE_REFIRE');
  static readonly NET_COMM_PROPUSE_ADDNPCCAMPAIGN_REQUEST = request('NET_COMM_PROPUSE_ADDNPCCAMPAIGN');
  static readonly NET_COMM_PROPUSE_SKIN_REQUEST = request('NET_COMM_PROPUSE_SKIN');
  static readonly NET_COMM_PROPUSE_NEWER_REQUEST = request('NET_COMM_PROPUSE_NEWER');
  static readonly NET_COMM_PROPUSE_KEY_REQUEST = request('NET_COMM_PROPUSE_KEY');
  static readonly NET_COMM_TREASURE_ADD_REQUEST = request('NET_COMM_TREASURE_ADD');
  static readonly NET_COMM_TREASURE_APPRECIATE_REQUEST = request('NET_COMM_TREASURE_APPRECIATE');
  static readonly NET_COMM_TREASURE_OPEN_REQUEST = request('NET_COMM_TREASURE_OPEN');
  static readonly NET_COMM_PROPUSE_DELAYVIP_REQUEST = request('NET_COMM_PROPUSE_DELAYVIP');
  static readonly NET_COMM_REDNAME_OVER_REQUEST = request('NET_COMM_REDNAME_OVER');
  static readonly NET_COMM_REDNAME_PROP_REQUEST = request('NET_COMM_REDNAME_PROP');
  static readonly NET_COMM_HORSEEQUIPPROP_KEY_REQUEST = request('NET_COMM_HORSEEQUIPPROP_KEY');
  static readonly NET_COMM_10BOXESUSE_REQUEST = request('NET_COMM_10BOXESUSE');
  static readonly NET_COMM_RESOURCE_PACK_REQUEST = request('NET_COMM_RESOURCE_PACK');
  static readonly NET_COMM_STONE_APPRECIATE_REQUEST = request('NET_COMM_STONE_APPRECIATE');
  static readonly NET_COMM_USE_GOLDTICKET_REQUEST = request('NET_COMM_USE_GOLDTICKET');
  static readonly NET_COMM_ATTR_STONE_BAG_OPEN_REQUEST = request('NET_COMM_ATTR_STONE_BAG_OPEN');
  static readonly NET_COMM_HORSE_DROP_REQUEST = request('NET_COMM_HORSE_DROP');
  static readonly NET_COMM_HORSE_DROP_REPLAY: EventName<[]> = 'NET_COMM_HORSE_DROP_REPLAY';
  static readonly NET_COMM_USE_BROADCAST_REQUEST = request('NET_COMM_USE_BROADCAST');
  static readonly NET_COMM_PROPUSE_USERNPCCAMPAIGN_REQUEST = request('NET_COMM_PROPUSE_USERNPCCAMPAIGN');
  static readonly NET_COMM_PROPUSE_SPYCITIES_REQUEST = request('NET_COMM_PROPUSE_SPYCITIES');
  static readonly NET_COMM_BUY_GIFT_BAG_PROP_REQUEST = request('NET_COMM_BUY_GIFT_BAG_PROP');
  static readonly NET_COMM_BUY_GIFT_BAG_PROP_REPLAY: EventName<[]> = 'NET_COMM_BUY_GIFT_BAG_PROP_REPLAY';
  static readonly NET_COMM_GENERAL_SOUL_LOCK_ON_REQUEST = request('NET_COMM_GENERAL_SOUL_LOCK_ON');
}
