import type { EventName } from '../../core/GEventDispatcher';

/** The treasure hunt. */
export class TreasureEventType {
  static readonly OPEN_TREASURE = 'open_treasure';
  static readonly OPEN_TREASURE_WATCH: EventName<[]> = 'open_treasure_watch';
  static readonly OPEN_TREASURE_TRAP: EventName<[]> = 'open_treasure_trap';
  static readonly UPDATE_TREASURE_ITEM: EventName<[]> = 'update_treasure_item';
  /** With the names of the lords who hold the treasure. */
  static readonly UPDATE_TREASURE_WATCH: EventName<[param: { arr: string[] }]> = 'update_treasure_watch';
  static readonly NET_COMM_TREASURE_INFO_REQUEST: EventName<[]> = 'NET_COMM_TREASURE_INFO_REQUEST';
  static readonly NET_COMM_TREASURE_INFO_REPLAY: EventName<[]> = 'NET_COMM_TREASURE_INFO_REPLAY';
  static readonly NET_COMM_TREASURE_LOCKON_REQUEST: EventName<[param: { type: number; lock: number }]> = 'NET_COMM_TREASURE_LOCKON_REQUEST';
  static readonly NET_COMM_TREASURE_LOCKON_REPLAY: EventName<[]> = 'NET_COMM_TREASURE_LOCKON_REPLAY';
  static readonly NET_COMM_TREASURE_SEARCH_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TREASURE_SEARCH_REQUEST';
  static readonly NET_COMM_TREASURE_SEARCH_REPLAY: EventName<[]> = 'NET_COMM_TREASURE_SEARCH_REPLAY';
}
