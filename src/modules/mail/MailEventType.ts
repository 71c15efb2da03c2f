import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** Letters, and the lists of friends that the same window shows. The refresh events carry the reply. */
export class MailEventType {
  static readonly OPEN_MAIL = 'open_mail';
  static readonly REFRESH_MAIL_LIST: EventName<[reply: Reply<'NET_COMM_LETTERINFO'> | Reply<'NET_COMM_LETTER_UNREAD'>]> = 'refresh_mail_list';
  static readonly REFRESH_FRIEND_LIST: EventName<[reply: Reply<'NET_COMM_FRIEND_FRIENDINFO'>]> = 'refresh_friend_list';
  static readonly REFRESH_ENEMY_LIST: EventName<[reply: Reply<'NET_COMM_FRIEND_ENEMYINFO'>]> = 'refresh_enemy_list';
  static readonly REFRESH_BLACK_LIST: EventName<[reply: Reply<'NET_COMM_FRIEND_BLACKLISTINFO'>]> = 'refresh_black_list';
  static readonly UPDATE_MAIL_DETAIL: EventName<[reply: Reply<'NET_COMM_LETTERDETAIL'>]> = 'update_mail_detail';
  static readonly NET_COMM_LETTERINFO_REQUEST: EventName<[param: { page: number; type: number }]> = 'NET_COMM_LETTERINFO_REQUEST';
  static readonly NET_COMM_LETTERINFO_REPLAY: EventName<[]> = 'NET_COMM_LETTERINFO_REPLAY';
  static readonly NET_COMM_LETTER_UNREAD_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_LETTER_UNREAD_REQUEST';
  static readonly NET_COMM_LETTER_UNREAD_REPLAY: EventName<[]> = 'NET_COMM_LETTER_UNREAD_REPLAY';
  static readonly NET_COMM_LETTERDETAIL_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_LETTERDETAIL_REQUEST';
  static readonly NET_COMM_LETTERDETAIL_REPLAY: EventName<[]> = 'NET_COMM_LETTERDETAIL_REPLAY';
  static readonly NET_COMM_LETTERDELETE_REQUEST: EventName<[param: { page: number; mailType: number; mailIds: number[]; password: string }]> =
    'NET_COMM_LETTERDELETE_REQUEST';
  static readonly NET_COMM_LETTERDELETE_REPLAY: EventName<[]> = 'NET_COMM_LETTERDELETE_REPLAY';
  static readonly NET_COMM_LETTERSEND_REQUEST: EventName<[param: { recvname: string; title: string; content: string }]> =
    'NET_COMM_LETTERSEND_REQUEST';
  static readonly NET_COMM_LETTERSEND_REPLAY: EventName<[]> = 'NET_COMM_LETTERSEND_REPLAY';
  /** The reply announces a new letter. */
  static readonly NET_COMM_NOTIFY_LETTER_REQUEST: EventName<[]> = 'NET_COMM_NOTIFY_LETTER_REQUEST';
  static readonly NET_COMM_NOTIFY_LETTER_REPLAY: EventName<[]> = 'NET_COMM_NOTIFY_LETTER_REPLAY';
}
