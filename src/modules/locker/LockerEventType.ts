import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import locker from './locker.messages';

/** The second password that guards risky actions. Passwords and answers travel as digests. */
export class LockerEventType extends noticesOf(locker) {
  static readonly OPEN_LOCKER = 'open_locker';
  static readonly NET_COMM_LOCKER_LOGIN_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_LOGIN_REPLAY';
  /** The flags are 1 for protected, 0 for not. */
  static readonly NET_COMM_LOCKER_SETPROTECT_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_SETPROTECT_REPLAY';
  static readonly NET_COMM_LOCKER_CANCELPROTECT_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_CANCELPROTECT_REPLAY';
  static readonly NET_COMM_LOCKER_TEMPPROTECTOFF_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_TEMPPROTECTOFF_REPLAY';
  static readonly NET_COMM_LOCKER_SETPW_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_SETPW_REPLAY';
  static readonly NET_COMM_LOCKER_GETQUESTION_REPLAY: EventName<[param: { question: string }]> = 'NET_COMM_LOCKER_GETQUESTION_REPLAY';
}
