import type { EventName } from '../../core/GEventDispatcher';
import type { ServerListVo } from '../../core/ServerListVo';

/** What a new lord has chosen: `state` is the province, `gtype` the type of the first general. */
export interface NewRole {
  strNickName: string;
  strCityName: string;
  pic: number;
  sex: number;
  state: number;
  gtype: number;
}

/** Choosing a server, logging in, registering and creating the role. */
export class LoginEventType {
  static readonly MSG_OPEN_LOGIN = 'MSG_OPEN_LOGIN';
  static readonly MSG_CREATE_ROLE: EventName<[role: NewRole]> = 'MSG_CREATE_ROLE';
  static readonly MSG_CHECK_ACCOUNT: EventName = 'MSG_CHECK_ACCOUNT';
  static readonly MSG_REQUEST_SERVER_LIST: EventName<[]> = 'MSG_REQUEST_SERVER_LIST';
  static readonly MSG_RECEIVE_SERVER_LIST: EventName<[servers: ServerListVo[]]> = 'MSG_RECEIVE_SERVER_LIST';
  static readonly MSG_REQUEST_CONFIG: EventName<[param: { ip: string; name: string }]> = 'MSG_REQUEST_CONFIG';
  static readonly MSG_LOGIN: EventName<[]> = 'MSG_LOGIN';
  static readonly MSG_LOGIN_RESULT: EventName<[success: boolean]> = 'MSG_LOGIN_RESULT';
  static readonly MSG_REGISTER: EventName<[]> = 'MSG_REGISTER';
  static readonly MSG_REGISTER_SUCCESS: EventName<[]> = 'MSG_REGISTER_SUCCESS';
  /** Logs in again with the account that is already known. */
  static readonly MSG_LOGIN_DIRECTLY: EventName<[]> = 'MSG_LOGIN_DIRECTLY';
}
