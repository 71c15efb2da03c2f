import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import unionwar from './unionwar.messages';

/** The alliance war: map, room and field. */
export class UnionWarEventType extends noticesOf(unionwar) {
  static readonly OPEN_UNIONWAR = 'open_unionwar';
  static readonly NET_COMM_PVE_MAP_REPLAY: EventName<[]> = 'NET_COMM_PVE_MAP_REPLAY';
  static readonly NET_COMM_PVE_KICKOFF_REPLAY: EventName<[]> = 'NET_COMM_PVE_KICKOFF_REPLAY';
  /** With the name of who left. */
  static readonly NET_COMM_PVE_OTHERLEAVE_REPLAY: EventName<[strName: string]> = 'NET_COMM_PVE_OTHERLEAVE_REPLAY';
  /** The battle has not begun. */
  static readonly NET_COMM_PVE_BEGIN_REPLAY: EventName<[]> = 'NET_COMM_PVE_BEGIN_REPLAY';
  static readonly NET_COMM_PVE_ATTACK_REPLAY: EventName<[attacking: boolean]> = 'NET_COMM_PVE_ATTACK_REPLAY';
  static readonly NET_COMM_PVE_SOLDIERCHANGE_REPLAY: EventName<[reply: Reply<'NET_COMM_PVE_SOLDIERCHANGE'>]> = 'NET_COMM_PVE_SOLDIERCHANGE_REPLAY';
  /** The server has ended the battle. */
  static readonly NET_COMM_PVE_RANKING_REPLAY: EventName<[]> = 'NET_COMM_PVE_RANKING_REPLAY';
  static readonly MSG_CLOSE_CHOOSELV: EventName<[]> = 'MSG_CLOSE_CHOOSELV';
  /** The player is no longer in the room: its windows go. */
  static readonly MSG_CLOSE_ROOM: EventName<[]> = 'MSG_CLOSE_ROOM';
  static readonly MSG_REFRESH_ROOM: EventName<[]> = 'MSG_REFRESH_ROOM';
  static readonly MSG_ROOM_CHAT: EventName<[text: string]> = 'MSG_ROOM_CHAT';
  static readonly MSG_IMAGE: EventName<[param: { strName: string; nImage: number }]> = 'MSG_IMAGE';
  /** A member's soldiers were replenished. */
  static readonly MSG_BUBING: EventName<[param: { strName: string }]> = 'MSG_BUBING';
  /** A member used the catching rope. */
  static readonly MSG_KUNXIANSHENG: EventName<[param: { strName: string }]> = 'MSG_KUNXIANSHENG';
  /** The player has seen the result, and goes back. */
  static readonly MSG_CLOSE_FIELD: EventName<[]> = 'MSG_CLOSE_FIELD';
  static readonly MSG_FIELD_CHAT: EventName<[text: string]> = 'MSG_FIELD_CHAT';
}
