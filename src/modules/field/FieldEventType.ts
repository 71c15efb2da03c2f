import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The legion battlefield. */
export class FieldEventType {
  static readonly OPEN_FIELD = 'open_field';
  static readonly NET_COMM_FIELD_JOIN_REQUEST: EventName<[param: { gens: number[]; inspire: number }]> = 'NET_COMM_FIELD_JOIN_REQUEST';
  static readonly NET_COMM_FIELD_JOIN_REPLAY: EventName<[result: number, fighters: Reply<'NET_COMM_FIELD_JOIN'>['arrField'], gens: number[]]> =
    'NET_COMM_FIELD_JOIN_REPLAY';
  static readonly NET_COMM_FIELD_OTHERNEW_REQUEST: EventName<[]> = 'NET_COMM_FIELD_OTHERNEW_REQUEST';
  static readonly NET_COMM_FIELD_OTHERNEW_REPLAY: EventName<[strName: string, nType: number, nArms: number]> = 'NET_COMM_FIELD_OTHERNEW_REPLAY';
  static readonly NET_COMM_FIELD_OTHERLEAVE_REQUEST: EventName<[]> = 'NET_COMM_FIELD_OTHERLEAVE_REQUEST';
  static readonly NET_COMM_FIELD_OTHERLEAVE_REPLAY: EventName<[strName: string]> = 'NET_COMM_FIELD_OTHERLEAVE_REPLAY';
  static readonly NET_COMM_FIELD_TEAM_REQUEST: EventName<[]> = 'NET_COMM_FIELD_TEAM_REQUEST';
  static readonly NET_COMM_FIELD_TEAM_REPLAY: EventName<[legions: Reply<'NET_COMM_FIELD_TEAM'>['arr']]> = 'NET_COMM_FIELD_TEAM_REPLAY';
  static readonly NET_COMM_FIELD_ATTACK_REQUEST: EventName<[strName: string]> = 'NET_COMM_FIELD_ATTACK_REQUEST';
  static readonly NET_COMM_FIELD_ATTACK_REPLAY: EventName<[result: number]> = 'NET_COMM_FIELD_ATTACK_REPLAY';
  static readonly NET_COMM_FIELD_SOLDIERCHANGE_REQUEST: EventName<[]> = 'NET_COMM_FIELD_SOLDIERCHANGE_REQUEST';
  static readonly NET_COMM_FIELD_SOLDIERCHANGE_REPLAY: EventName<[
    name1: string, arms1: number, mark1: number, name2: string, arms2: number, mark2: number,
  ]> = 'NET_COMM_FIELD_SOLDIERCHANGE_REPLAY';
  static readonly NET_COMM_FIELD_RANKING_REQUEST: EventName<[]> = 'NET_COMM_FIELD_RANKING_REQUEST';
  static readonly NET_COMM_FIELD_RANKING_REPLAY: EventName<[ranking: Reply<'NET_COMM_FIELD_RANKING'>['arr']]> = 'NET_COMM_FIELD_RANKING_REPLAY';
  static readonly NET_COMM_FIELD_RANKINGLIST_REQUEST: EventName<[]> = 'NET_COMM_FIELD_RANKINGLIST_REQUEST';
  static readonly NET_COMM_FIELD_RANKINGLIST_REPLAY: EventName<[]> = 'NET_COMM_FIELD_RANKINGLIST_REPLAY';
  static readonly NET_COMM_FIELD_NOTOPEN_REQUEST: EventName<[]> = 'NET_COMM_FIELD_NOTOPEN_REQUEST';
  static readonly NET_COMM_FIELD_NOTOPEN_REPLAY: EventName<[]> = 'NET_COMM_FIELD_NOTOPEN_REPLAY';
  static readonly NET_COMM_FIELD_SEE_REQUEST: EventName<[]> = 'NET_COMM_FIELD_SEE_REQUEST';
  static readonly NET_COMM_FIELD_SEE_REPLAY: EventName<[result: number, fighters: Reply<'NET_COMM_FIELD_SEE'>['arrField']]> =
    'NET_COMM_FIELD_SEE_REPLAY';
  static readonly NET_COMM_FIELD_SEELEAVE_REQUEST: EventName<[]> = 'NET_COMM_FIELD_SEELEAVE_REQUEST';
  static readonly NET_COMM_FIELD_SEELEAVE_REPLAY: EventName<[]> = 'NET_COMM_FIELD_SEELEAVE_REPLAY';
  static readonly NET_COMM_FIELD_LEAVE_REQUEST: EventName<[]> = 'NET_COMM_FIELD_LEAVE_REQUEST';
  static readonly NET_COMM_FIELD_LEAVE_REPLAY: EventName<[]> = 'NET_COMM_FIELD_LEAVE_REPLAY';
  static readonly NET_COMM_FIELD_END_REQUEST: EventName<[]> = 'NET_COMM_FIELD_END_REQUEST';
  static readonly NET_COMM_FIELD_END_REPLAY: EventName<[]> = 'NET_COMM_FIELD_END_REPLAY';
}
