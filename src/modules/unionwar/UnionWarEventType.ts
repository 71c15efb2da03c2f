import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** The alliance war: map, room and field. */
export class UnionWarEventType {
  static readonly OPEN_UNIONWAR = 'open_unionwar';
  static readonly NET_COMM_PVE_MAP_REQUEST = request('NET_COMM_PVE_MAP');
  static readonly NET_COMM_PVE_MAP_REPLAY: EventName<[]> = 'NET_COMM_PVE_MAP_REPLAY';
  static readonly NET_COMM_PVE_JOINROOM_REQUEST = request('NET_COMM_PVE_JOINROOM');
  static readonly NET_COMM_PVE_KICKOFF_REQUEST = request('NET_COMM_PVE_KICKOFF');
  static readonly NET_COMM_PVE_KICKOFF_REPLAY: EventName<[]> = 'NET_COMM_PVE_KICKOFF_REPLAY';
  /** With the name of who left. */
  static readonly NET_COMM_PVE_OTHERLEAVE_REPLAY: EventName<[strName: string]> = 'NET_COMM_PVE_OTHERLEAVE_REPLAY';
  static readonly NET_COMM_PVE_BEGIN_REQUEST = request('NET_COMM_PVE_BEGIN');
  /** The battle has not begun. */
  static readonly NET_COMM_PVE_BEGIN_REPLAY: EventName<[]> = 'NET_COMM_PVE_BEGIN_REPLAY';
  static readonly NET_COMM_PVE_ATTACK_REQUEST = request('NET_COMM_PVE_ATTACK');
  static readonly NET_COMM_PVE_ATTACK_REPLAY: EventName<[attacking: boolean]> = 'NET_COMM_PVE_ATTACK_REPLAY';
  static readonly NET_COMM_PVE_SOLDIERCHANGE_REPLAY: EventName<[reply: Reply<'NET_COMM_PVE_SOLDIERCHANGE'>]> = 'NET_COMM_PVE_SOLDIERCHANGE_REPLAY';
  static readonly NET_COMM_PVE_LEAVE_REQUEST = request('NET_COMM_PVE_LEAVE');
  /** The server has ended the battle. */
  static readonly NET_COMM_PVE_RANKING_REPLAY: EventName<[]> = 'NET_COMM_PVE_RANKING_REPLAY';
  static readonly NET_COMM_PVE_JUMP_REQUEST = request('NET_COMM_PVE_JUMP');
  static readonly NET_COMM_PVE_IMAGECHANGE_REQUEST = request('NET_COMM_PVE_IMAGECHANGE');
  static readonly NET_COMM_UNIONWAR_INVATE_REQUEST = request('NET_COMM_UNIONWAR_INVATE');
  static readonly NET_COMM_PVE_OWNERSUPPLY_REQUEST = request('NET_COMM_PVE_OWNERSUPPLY');
  static readonly NET_COMM_PVE_OWNERPETCATCHER_REQUEST = request('NET_COMM_PVE_OWNERPETCATCHER');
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
