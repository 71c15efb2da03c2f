import { request } from '../../net/messages';

/** Friends, enemies and the black list, which stand in the window of the letters. `ids` are those of list entries. */
export class FriendEventType {
  static readonly NET_COMM_FRIEND_FRIENDINFO_REQUEST = request('NET_COMM_FRIEND_FRIENDINFO');
  static readonly NET_COMM_FRIEND_FRIENDDELETE_REQUEST = request('NET_COMM_FRIEND_FRIENDDELETE');
  static readonly NET_COMM_FRIEND_FRIENDMEMO_REQUEST = request('NET_COMM_FRIEND_FRIENDMEMO');
  static readonly NET_COMM_FRIEND_FRIENDADD_REQUEST = request('NET_COMM_FRIEND_FRIENDADD');
  static readonly NET_COMM_FRIEND_ENEMYINFO_REQUEST = request('NET_COMM_FRIEND_ENEMYINFO');
  static readonly NET_COMM_FRIEND_BLACKLISTINFO_REQUEST = request('NET_COMM_FRIEND_BLACKLISTINFO');
  static readonly NET_COMM_FRIEND_BLACKLISTDELETE_REQUEST = request('NET_COMM_FRIEND_BLACKLISTDELETE');
  static readonly NET_COMM_FRIEND_BLACKLISTADD_REQUEST = request('NET_COMM_FRIEND_BLACKLISTADD');
}
