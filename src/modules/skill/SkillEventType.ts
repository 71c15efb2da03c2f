import type { EventName } from '../../core/GEventDispatcher';

/** Skills of generals and the skill house. */
export class SkillEventType {
  static readonly OPEN_SKILL = 'open_skill';
  /** With an offer of the skill house. */
  static readonly SKILLHOUSE_SELECT_ITEM: EventName = 'SKILLHOUSE_SELECT_ITEM';
  static readonly NET_COMM_SKILLHOUSE_REFRESH_REQUEST: EventName<[]> = 'NET_COMM_SKILLHOUSE_REFRESH_REQUEST';
  static readonly NET_COMM_SKILLHOUSE_REFRESH_REPLAY: EventName = 'NET_COMM_SKILLHOUSE_REFRESH_REPLAY';
  static readonly NET_COMM_SKILLHOUSE_BUY_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_SKILLHOUSE_BUY_REQUEST';
  static readonly NET_COMM_SKILLHOUSE_BUY_REPLAY: EventName<[]> = 'NET_COMM_SKILLHOUSE_BUY_REPLAY';
  static readonly NET_COMM_SKILLHOUSE_PROPREFRESH_REQUEST: EventName<[]> = 'NET_COMM_SKILLHOUSE_PROPREFRESH_REQUEST';
  static readonly NET_COMM_SKILLHOUSE_PROPREFRESH_REPLAY: EventName<[]> = 'NET_COMM_SKILLHOUSE_PROPREFRESH_REPLAY';
  static readonly NET_COMM_SKILL_UPGRADE_REQUEST: EventName<[param: { genId: number; skillId: number }]> = 'NET_COMM_SKILL_UPGRADE_REQUEST';
  static readonly NET_COMM_SKILL_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_SKILL_UPGRADE_REPLAY';
  static readonly NET_COMM_SKILL_TIEOFF_REQUEST: EventName<[param: { genId: number; skillId: number; password: string }]> =
    'NET_COMM_SKILL_TIEOFF_REQUEST';
  static readonly NET_COMM_SKILL_TIEOFF_REPLAY: EventName<[]> = 'NET_COMM_SKILL_TIEOFF_REPLAY';
  static readonly NET_COMM_SKILL_TIEUP_REQUEST: EventName<[param: { genId: number; propType: number; pos: number }]> = 'NET_COMM_SKILL_TIEUP_REQUEST';
  static readonly NET_COMM_SKILL_TIEUP_REPLAY: EventName<[]> = 'NET_COMM_SKILL_TIEUP_REPLAY';
  static readonly NET_COMM_SKILL_UNCOLD_REQUEST: EventName<[]> = 'NET_COMM_SKILL_UNCOLD_REQUEST';
  static readonly NET_COMM_SKILL_UNCOLD_REPLAY: EventName<[]> = 'NET_COMM_SKILL_UNCOLD_REPLAY';
  static readonly NET_COMM_SKILL_INFO_REQUEST: EventName<[]> = 'NET_COMM_SKILL_INFO_REQUEST';
  static readonly NET_COMM_SKILL_INFO_REPLAY: EventName<[]> = 'NET_COMM_SKILL_INFO_REPLAY';
  static readonly NET_COMM_SKILL_TAKEOFF_REQUEST: EventName<[param: { genId: number; skillId: number }]> = 'NET_COMM_SKILL_TAKEOFF_REQUEST';
  static readonly NET_COMM_SKILL_TAKEOFF_REPLAY: EventName<[]> = 'NET_COMM_SKILL_TAKEOFF_REPLAY';
}
