import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import mail from './mail.messages';
import type { Letter } from './MailDataCache';

/** Letters, and the lists of friends that the same window shows. The refresh events carry the reply. */
export class MailEventType extends noticesOf(mail) {
  static readonly OPEN_MAIL = 'open_mail';
  static readonly REFRESH_MAIL_LIST: EventName<[reply: Reply<'NET_COMM_LETTERINFO'> | Reply<'NET_COMM_LETTER_UNREAD'>]> = 'refresh_mail_list';
  static readonly REFRESH_FRIEND_LIST: EventName<[reply: Reply<'NET_COMM_FRIEND_FRIENDINFO'>]> = 'refresh_friend_list';
  static readonly REFRESH_ENEMY_LIST: EventName<[reply: Reply<'NET_COMM_FRIEND_ENEMYINFO'>]> = 'refresh_enemy_list';
  static readonly REFRESH_BLACK_LIST: EventName<[reply: Reply<'NET_COMM_FRIEND_BLACKLISTINFO'>]> = 'refresh_black_list';
  static readonly UPDATE_MAIL_DETAIL: EventName<[reply: Reply<'NET_COMM_LETTERDETAIL'>]> = 'update_mail_detail';
  /** A letter of the player's went out. */
  static readonly LETTER_SENT: EventName<[letter: Letter]> = 'letter_sent';
  /** New mail has come. */
  static readonly NET_COMM_NOTIFY_LETTER_REPLAY: EventName<[]> = 'NET_COMM_NOTIFY_LETTER_REPLAY';
}
