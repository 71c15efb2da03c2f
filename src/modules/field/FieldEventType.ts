import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import field from './field.messages';

/** The legion battlefield. */
export class FieldEventType extends noticesOf(field) {
  static readonly OPEN_FIELD = 'open_field';
  static readonly NET_COMM_FIELD_JOIN_REPLAY: EventName<[reply: Reply<'NET_COMM_FIELD_JOIN'>]> = 'NET_COMM_FIELD_JOIN_REPLAY';
  static readonly NET_COMM_FIELD_SEE_REPLAY: EventName<[reply: Reply<'NET_COMM_FIELD_SEE'>]> = 'NET_COMM_FIELD_SEE_REPLAY';
  static readonly NET_COMM_FIELD_OTHERNEW_REPLAY: EventName<[fighter: Reply<'NET_COMM_FIELD_OTHERNEW'>]> = 'NET_COMM_FIELD_OTHERNEW_REPLAY';
  static readonly NET_COMM_FIELD_OTHERLEAVE_REPLAY: EventName<[strName: string]> = 'NET_COMM_FIELD_OTHERLEAVE_REPLAY';
  static readonly NET_COMM_FIELD_TEAM_REPLAY: EventName<[reply: Reply<'NET_COMM_FIELD_TEAM'>]> = 'NET_COMM_FIELD_TEAM_REPLAY';
  static readonly NET_COMM_FIELD_ATTACK_REPLAY: EventName<[result: number]> = 'NET_COMM_FIELD_ATTACK_REPLAY';
  static readonly NET_COMM_FIELD_SOLDIERCHANGE_REPLAY: EventName<[fight: Reply<'NET_COMM_FIELD_SOLDIERCHANGE'>]> = 'NET_COMM_FIELD_SOLDIERCHANGE_REPLAY';
  static readonly NET_COMM_FIELD_RANKING_REPLAY: EventName<[reply: Reply<'NET_COMM_FIELD_RANKING'>]> = 'NET_COMM_FIELD_RANKING_REPLAY';
  /** The visit is over: the battle is called off, or the player's place is lost. */
  static readonly NET_COMM_FIELD_NOTOPEN_REPLAY: EventName<[]> = 'NET_COMM_FIELD_NOTOPEN_REPLAY';
  static readonly NET_COMM_FIELD_LEAVE_REPLAY: EventName<[]> = 'NET_COMM_FIELD_LEAVE_REPLAY';
}
