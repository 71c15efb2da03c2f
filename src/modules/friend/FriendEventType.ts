import type { EventName } from '../../core/GEventDispatcher';

/** Friends, enemies and the black list. `ids` are those of list entries. */
export class FriendEventType {
  static readonly OPEN_FRIEND = 'open_friend';
  static readonly NET_COMM_FRIEND_FRIENDINFO_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_FRIEND_FRIENDINFO_REQUEST';
  static readonly NET_COMM_FRIEND_FRIENDINFO_REPLAY: EventName<[]> = 'NET_COMM_FRIEND_FRIENDINFO_REPLAY';
  static readonly NET_COMM_FRIEND_FRIENDDELETE_REQUEST: EventName<[param: { ids: number[] }]> = 'NET_COMM_FRIEND_FRIENDDELETE_REQUEST';
  static readonly NET_COMM_FRIEND_FRIENDDELETE_REPLAY: EventName<[]> = 'NET_COMM_FRIEND_FRIENDDELETE_REPLAY';
  static readonly NET_COMM_FRIEND_FRIENDMEMO_REQUEST: EventName<[param: { id: number; remark: string }]> = 'NET_COMM_FRIEND_FRIENDMEMO_REQUEST';
  static readonly NET_COMM_FRIEND_FRIENDMEMO_REPLAY: EventName<[]> = 'NET_COMM_FRIEND_FRIENDMEMO_REPLAY';
  static readonly NET_COMM_FRIEND_FRIENDADD_REQUEST: EventName<[param: { name: string }]> = 'NET_COMM_FRIEND_FRIENDADD_REQUEST';
  static readonly NET_COMM_FRIEND_FRIENDADD_REPLAY: EventName<[]> = 'NET_COMM_FRIEND_FRIENDADD_REPLAY';
  static readonly NET_COMM_FRIEND_ENEMYINFO_REQUEST: EventName<[]> = 'NET_COMM_FRIEND_ENEMYINFO_REQUEST';
  static readonly NET_COMM_FRIEND_ENEMYINFO_REPLAY: EventName<[]> = 'NET_COMM_FRIEND_ENEMYINFO_REPLAY';
  static readonly NET_COMM_FRIEND_BLACKLISTINFO_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_FRIEND_BLACKLISTINFO_REQUEST';
  static readonly NET_COMM_FRIEND_BLACKLISTINFO_REPLAY: EventName<[]> = 'NET_COMM_FRIEND_BLACKLISTINFO_REPLAY';
  static readonly NET_COMM_FRIEND_BLACKLISTDELETE_REQUEST: EventName<[param: { ids: number[] }]> = 'NET_COMM_FRIEND_BLACKLISTDELETE_REQUEST';
  static readonly NET_COMM_FRIEND_BLACKLISTDELETE_REPLAY: EventName<[]> = 'NET_COMM_FRIEND_BLACKLISTDELETE_REPLAY';
  static readonly NET_COMM_FRIEND_BLACKLISTADD_REQUEST: EventName<[param: { name: string }]> = 'NET_COMM_FRIEND_BLACKLISTADD_REQUEST';
  static readonly NET_COMM_FRIEND_BLACKLISTADD_REPLAY: EventName<[]> = 'NET_COMM_FRIEND_BLACKLISTADD_REPLAY';
}
