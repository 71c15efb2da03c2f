import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Attribute stones. */
export class JewelEventType {
  static readonly OPEN_JEWEL = 'open_jewel';
  static readonly UPDATE_MERGE_VIEW: EventName<[]> = 'UPDATE_MERGE_VIEW';
  static readonly UPDATE_TAKE_VIEW: EventName<[]> = 'UPDATE_TAKE_VIEW';
  static readonly UPDATE_STONE_ITEM: EventName<[]> = 'UPDATE_STONE_ITEM';
  static readonly NET_COMM_ATTR_STONE_INFO_REQUEST = request('NET_COMM_ATTR_STONE_INFO');
  static readonly NET_COMM_ATTR_STONE_MERGE_REQUEST = request('NET_COMM_ATTR_STONE_MERGE');
  static readonly NET_COMM_ATTR_STONE_TAKEON_REQUEST = request('NET_COMM_ATTR_STONE_TAKEON');
  static readonly NET_COMM_ATTR_STONE_TAKEOFF_REQUEST = request('NET_COMM_ATTR_STONE_TAKEOFF');
}
