import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** The second password that guards risky actions. Passwords and answers travel as digests. */
export class LockerEventType {
  static readonly OPEN_LOCKER = 'open_locker';
  static readonly NET_COMM_LOCKER_RESETPW_REQUEST = request('NET_COMM_LOCKER_RESETPW');
  static readonly NET_COMM_LOCKER_CONFIG_REQUEST = request('NET_COMM_LOCKER_CONFIG');
  static readonly NET_COMM_LOCKER_LOGIN_REQUEST = request('NET_COMM_LOCKER_LOGIN');
  static readonly NET_COMM_LOCKER_LOGIN_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_LOGIN_REPLAY';
  /** The flags are 1 for protected, 0 for not. */
  static readonly NET_COMM_LOCKER_SETPROTECT_REQUEST = request('NET_COMM_LOCKER_SETPROTECT');
  static readonly NET_COMM_LOCKER_SETPROTECT_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_SETPROTECT_REPLAY';
  static readonly NET_COMM_LOCKER_CANCELPROTECT_REQUEST = request('NET_COMM_LOCKER_CANCELPROTECT');
  static readonly NET_COMM_LOCKER_CANCELPROTECT_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_CANCELPROTECT_REPLAY';
  static readonly NET_COMM_LOCKER_TEMPPROTECTOFF_REQUEST = request('NET_COMM_LOCKER_TEMPPROTECTOFF');
  static readonly NET_COMM_LOCKER_TEMPPROTECTOFF_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_TEMPPROTECTOFF_REPLAY';
  static readonly NET_COMM_LOCKER_SETPW_REQUEST = request('NET_COMM_LOCKER_SETPW');
  static readonly NET_COMM_LOCKER_SETPW_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_SETPW_REPLAY';
  static readonly NET_COMM_LOCKER_GETQUESTION_REQUEST = request('NET_COMM_LOCKER_GETQUESTION');
  static readonly NET_COMM_LOCKER_GETQUESTION_REPLAY: EventName<[param: { question: string }]> = 'NET_COMM_LOCKER_GETQUESTION_REPLAY';
}
