import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** Letters, and the lists of friends that the same window shows. The refresh events carry the reply. */
export class MailEventType {
  static readonly OPEN_MAIL = 'open_mail';
  static readonly REFRESH_MAIL_LIST: EventName<[reply: Reply<'NET_COMM_LETTERINFO'> | Reply<'NET_COMM_LETTER_UNREAD'>]> = 'refresh_mail_list';
  static readonly REFRESH_FRIEND_LIST: EventName<[reply: Reply<'NET_COMM_FRIEND_FRIENDINFO'>]> = 'refresh_friend_list';
  static readonly REFRESH_ENEMY_LIST: EventName<[reply: Reply<'NET_COMM_FRIEND_ENEMYINFO'>]> = 'refresh_enemy_list';
  static readonly REFRESH_BLACK_LIST: EventName<[reply: Reply<'NET_COMM_FRIEND_BLACKLISTINFO'>]> = 'refresh_black_list';
  static readonly UPDATE_MAIL_DETAIL: EventName<[reply: Reply<'NET_COMM_LETTERDETAIL'>]> = 'update_mail_detail';
  static readonly NET_COMM_LETTERINFO_REQUEST = request('NET_COMM_LETTERINFO');
  static readonly NET_COMM_LETTER_UNREAD_REQUEST = request('NET_COMM_LETTER_UNREAD');
  static readonly NET_COMM_LETTERDETAIL_REQUEST = request('NET_COMM_LETTERDETAIL');
  static readonly NET_COMM_LETTERDELETE_REQUEST = request('NET_COMM_LETTERDELETE');
  static readonly NET_COMM_LETTERSEND_REQUEST = request('NET_COMM_LETTERSEND');
  /** New mail has come. */
  static readonly NET_COMM_NOTIFY_LETTER_REPLAY: EventName<[]> = 'NET_COMM_NOTIFY_LETTER_REPLAY';
}
