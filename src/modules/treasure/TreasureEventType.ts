import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** The treasure hunt. */
export class TreasureEventType {
  static readonly OPEN_TREASURE = 'open_treasure';
  static readonly OPEN_TREASURE_WATCH: EventName<[]> = 'open_treasure_watch';
  static readonly OPEN_TREASURE_TRAP: EventName<[]> = 'open_treasure_trap';
  static readonly UPDATE_TREASURE_ITEM: EventName<[]> = 'update_treasure_item';
  /** With the names of the lords who hold the treasure. */
  static readonly UPDATE_TREASURE_WATCH: EventName<[param: { arr: string[] }]> = 'update_treasure_watch';
  static readonly NET_COMM_TREASURE_INFO_REQUEST = request('NET_COMM_TREASURE_INFO');
  static readonly NET_COMM_TREASURE_LOCKON_REQUEST = request('NET_COMM_TREASURE_LOCKON');
  static readonly NET_COMM_TREASURE_SEARCH_REQUEST = request('NET_COMM_TREASURE_SEARCH');
}
