import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import userinfo from './userinfo.messages';

/** The lord and his cities. */
export class UserInfoEventType extends noticesOf(userinfo) {
  static readonly OPEN_USERINFO = 'open_userinfo';
  static readonly NET_COMM_BASEINFO_REPLAY: EventName<[]> = 'NET_COMM_BASEINFO_REPLAY';
  static readonly NET_COMM_CITYINFO_REPLAY: EventName<[]> = 'NET_COMM_CITYINFO_REPLAY';
  static readonly NET_COMM_CITYRENAME_REPLAY: EventName<[]> = 'NET_COMM_CITYRENAME_REPLAY';
  static readonly NET_COMM_CHANGEUSERHEAD_REPLAY: EventName<[]> = 'NET_COMM_CHANGEUSERHEAD_REPLAY';
  static readonly NET_COMM_RESADDINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_RESADDINFO'>]> = 'NET_COMM_RESADDINFO_REPLAY';
  static readonly NET_COMM_NPCFLAG_REPLAY: EventName<[]> = 'NET_COMM_NPCFLAG_REPLAY';
  static readonly NET_COMM_USER_CONFIG_REPLAY: EventName<[]> = 'NET_COMM_USER_CONFIG_REPLAY';
  static readonly UPDATE_NICKNAME: EventName<[]> = 'update_nickname';
  static readonly UPDATE_TOTAL_DATA: EventName<[param: { pop: number; gen: number }]> = 'update_total_data';
  static readonly UPDATE_LAST_MARK: EventName<[param: { monthRepute: number; dayRepute: number; score: number }]> = 'update_last_mark';
  static readonly UPDATE_COMMEND_NUM: EventName<[param: { num: number }]> = 'update_commend_num';
  static readonly UPDATE_LOCKER_STATE: EventName<[]> = 'update_locker_state';
  static readonly SWITCH_USER_CITY: EventName<[param: { id: number }]> = 'switch_user_city';
  static readonly REFRESH_USER_CITY_SCENE: EventName<[]> = 'refresh_user_city_scene';
  /** Animations were switched on or off. */
  static readonly MSG_USERSETTING: EventName<[]> = 'MSG_USERSETTING';
}
