import type { EventName } from '../../core/GEventDispatcher';

/** Attribute stones. */
export class JewelEventType {
  static readonly OPEN_JEWEL = 'open_jewel';
  static readonly UPDATE_MERGE_VIEW: EventName<[]> = 'UPDATE_MERGE_VIEW';
  static readonly UPDATE_TAKE_VIEW: EventName<[]> = 'UPDATE_TAKE_VIEW';
  static readonly UPDATE_STONE_ITEM: EventName<[]> = 'UPDATE_STONE_ITEM';
  static readonly NET_COMM_ATTR_STONE_INFO_REQUEST: EventName<[]> = 'NET_COMM_ATTR_STONE_INFO_REQUEST';
  static readonly NET_COMM_ATTR_STONE_INFO_REPLAY: EventName<[]> = 'NET_COMM_ATTR_STONE_INFO_REPLAY';
  static readonly NET_COMM_ATTR_STONE_MERGE_REQUEST: EventName<[param: { type: number; num: number }]> = 'NET_COMM_ATTR_STONE_MERGE_REQUEST';
  static readonly NET_COMM_ATTR_STONE_MERGE_REPLAY: EventName<[]> = 'NET_COMM_ATTR_STONE_MERGE_REPLAY';
  static readonly NET_COMM_ATTR_STONE_TAKEON_REQUEST: EventName<[param: { kind: number; type: number; pos: number }]> =
    'NET_COMM_ATTR_STONE_TAKEON_REQUEST';
  static readonly NET_COMM_ATTR_STONE_TAKEON_REPLAY: EventName<[]> = 'NET_COMM_ATTR_STONE_TAKEON_REPLAY';
  static readonly NET_COMM_ATTR_STONE_TAKEOFF_REQUEST: EventName<[param: { kind: number; pos: number }]> = 'NET_COMM_ATTR_STONE_TAKEOFF_REQUEST';
  static readonly NET_COMM_ATTR_STONE_TAKEOFF_REPLAY: EventName<[]> = 'NET_COMM_ATTR_STONE_TAKEOFF_REPLAY';
}
