import type { EventName } from '../../core/GEventDispatcher';

/** The second password that guards risky actions. Passwords and answers travel as digests. */
export class LockerEventType {
  static readonly OPEN_LOCKER = 'open_locker';
  static readonly NET_COMM_LOCKER_RESETPW_REQUEST: EventName<[param: { oldPassword: string; newPassword: string; answer: string }]> =
    'NET_COMM_LOCKER_RESETPW_REQUEST';
  static readonly NET_COMM_LOCKER_RESETPW_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_RESETPW_REPLAY';
  static readonly NET_COMM_LOCKER_CONFIG_REQUEST: EventName<[]> = 'NET_COMM_LOCKER_CONFIG_REQUEST';
  static readonly NET_COMM_LOCKER_CONFIG_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_CONFIG_REPLAY';
  static readonly NET_COMM_LOCKER_LOGIN_REQUEST: EventName<[param: { password: string }]> = 'NET_COMM_LOCKER_LOGIN_REQUEST';
  static readonly NET_COMM_LOCKER_LOGIN_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_LOGIN_REPLAY';
  /** The flags are 1 for protected, 0 for not. */
  static readonly NET_COMM_LOCKER_SETPROTECT_REQUEST: EventName<[param: {
    password: string; isProtect: number; isCityDestory: number; isBuildingDestory: number; isGeneralDismiss: number;
    isSoldierDismiss: number; isHorseDrop: number; isUnionLeave: number; isEquipmentDrop: number; isPropDrop: number; isTrade: number;
    isMarket: number; isReportDelect: number; isMailDelect: number; isSkillTieOff: number; isPetTieOff: number;
  }]> = 'NET_COMM_LOCKER_SETPROTECT_REQUEST';
  static readonly NET_COMM_LOCKER_SETPROTECT_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_SETPROTECT_REPLAY';
  static readonly NET_COMM_LOCKER_CANCELPROTECT_REQUEST: EventName<[param: { password: string }]> = 'NET_COMM_LOCKER_CANCELPROTECT_REQUEST';
  static readonly NET_COMM_LOCKER_CANCELPROTECT_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_CANCELPROTECT_REPLAY';
  static readonly NET_COMM_LOCKER_TEMPPROTECTOFF_REQUEST: EventName<[param: { password: string }]> = 'NET_COMM_LOCKER_TEMPPROTECTOFF_REQUEST';
  static readonly NET_COMM_LOCKER_TEMPPROTECTOFF_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_TEMPPROTECTOFF_REPLAY';
  static readonly NET_COMM_LOCKER_SETPW_REQUEST: EventName<[param: { password: string; question: string; answer: string }]> =
    'NET_COMM_LOCKER_SETPW_REQUEST';
  static readonly NET_COMM_LOCKER_SETPW_REPLAY: EventName<[]> = 'NET_COMM_LOCKER_SETPW_REPLAY';
  static readonly NET_COMM_LOCKER_GETQUESTION_REQUEST: EventName<[]> = 'NET_COMM_LOCKER_GETQUESTION_REQUEST';
  static readonly NET_COMM_LOCKER_GETQUESTION_REPLAY: EventName<[param: { question: string }]> = 'NET_COMM_LOCKER_GETQUESTION_REPLAY';
}
