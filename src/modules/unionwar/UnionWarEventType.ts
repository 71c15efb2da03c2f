import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The alliance war: map, room and field. */
export class UnionWarEventType {
  static readonly OPEN_UNIONWAR = 'open_unionwar';
  static readonly NET_COMM_PVE_MAP_REQUEST: EventName<[param: { nStory: number }]> = 'NET_COMM_PVE_MAP_REQUEST';
  static readonly NET_COMM_PVE_MAP_REPLAY: EventName<[]> = 'NET_COMM_PVE_MAP_REPLAY';
  static readonly NET_COMM_PVE_JOINROOM_REQUEST: EventName<[param: { nLevel: number; image: number; gens: number[]; inspire: number }]> =
    'NET_COMM_PVE_JOINROOM_REQUEST';
  static readonly NET_COMM_PVE_JOINROOM_REPLAY: EventName<[]> = 'NET_COMM_PVE_JOINROOM_REPLAY';
  static readonly NET_COMM_PVE_KICKOFF_REQUEST: EventName<[param: { strName: string }]> = 'NET_COMM_PVE_KICKOFF_REQUEST';
  static readonly NET_COMM_PVE_KICKOFF_REPLAY: EventName<[]> = 'NET_COMM_PVE_KICKOFF_REPLAY';
  static readonly NET_COMM_PVE_DESTROY_ROOM_REQUEST: EventName<[]> = 'NET_COMM_PVE_DESTROY_ROOM_REQUEST';
  static readonly NET_COMM_PVE_DESTROY_ROOM_REPLAY: EventName<[]> = 'NET_COMM_PVE_DESTROY_ROOM_REPLAY';
  static readonly NET_COMM_PVE_OTHERNEW_REPLAY: EventName<[]> = 'NET_COMM_PVE_OTHERNEW_REPLAY';
  /** With the name of who left. */
  static readonly NET_COMM_PVE_OTHERLEAVE_REPLAY: EventName<[strName: string]> = 'NET_COMM_PVE_OTHERLEAVE_REPLAY';
  static readonly NET_COMM_PVE_CAPTAINCHANGE_REPLAY: EventName<[]> = 'NET_COMM_PVE_CAPTAINCHANGE_REPLAY';
  static readonly NET_COMM_PVE_BEGIN_REQUEST: EventName<[]> = 'NET_COMM_PVE_BEGIN_REQUEST';
  static readonly NET_COMM_PVE_BEGIN_REPLAY: EventName<[]> = 'NET_COMM_PVE_BEGIN_REPLAY';
  static readonly NET_COMM_PVE_ATTACK_REQUEST: EventName<[param: { nId: number }]> = 'NET_COMM_PVE_ATTACK_REQUEST';
  static readonly NET_COMM_PVE_ATTACK_REPLAY: EventName<[attacking: boolean]> = 'NET_COMM_PVE_ATTACK_REPLAY';
  static readonly NET_COMM_PVE_SOLDIERCHANGE_REPLAY: EventName<[reply: Reply<'NET_COMM_PVE_SOLDIERCHANGE'>]> = 'NET_COMM_PVE_SOLDIERCHANGE_REPLAY';
  static readonly NET_COMM_PVE_LEAVE_REQUEST: EventName<[]> = 'NET_COMM_PVE_LEAVE_REQUEST';
  static readonly NET_COMM_PVE_LEAVE_REPLAY: EventName<[]> = 'NET_COMM_PVE_LEAVE_REPLAY';
  static readonly NET_COMM_PVE_RANKING_REPLAY: EventName<[]> = 'NET_COMM_PVE_RANKING_REPLAY';
  static readonly NET_COMM_PVE_JUMP_REQUEST: EventName<[param: { nLevel: number }]> = 'NET_COMM_PVE_JUMP_REQUEST';
  static readonly NET_COMM_PVE_JUMP_REPLAY: EventName<[]> = 'NET_COMM_PVE_JUMP_REPLAY';
  static readonly NET_COMM_PVE_IMAGECHANGE_REQUEST: EventName<[param: { nField: number; nImage: number }]> = 'NET_COMM_PVE_IMAGECHANGE_REQUEST';
  static readonly NET_COMM_PVE_IMAGECHANGE_REPLAY: EventName<[]> = 'NET_COMM_PVE_IMAGECHANGE_REPLAY';
  static readonly NET_COMM_UNIONWAR_INVATE_REQUEST: EventName<[]> = 'NET_COMM_UNIONWAR_INVATE_REQUEST';
  static readonly NET_COMM_PVE_OWNERSUPPLY_REQUEST: EventName<[]> = 'NET_COMM_PVE_OWNERSUPPLY_REQUEST';
  static readonly NET_COMM_PVE_OWNERSUPPLY_REPLAY: EventName<[]> = 'NET_COMM_PVE_OWNERSUPPLY_REPLAY';
  static readonly NET_COMM_PVE_OTHERSUPPLY_REPLAY: EventName<[]> = 'NET_COMM_PVE_OTHERSUPPLY_REPLAY';
  static readonly NET_COMM_PVE_OWNERPETCATCHER_REQUEST: EventName<[]> = 'NET_COMM_PVE_OWNERPETCATCHER_REQUEST';
  static readonly NET_COMM_PVE_OWNERPETCATCHER_REPLAY: EventName<[]> = 'NET_COMM_PVE_OWNERPETCATCHER_REPLAY';
  static readonly NET_COMM_PVE_OTHERPETCATCHER_REPLAY: EventName<[]> = 'NET_COMM_PVE_OTHERPETCATCHER_REPLAY';
  static readonly NET_COMM_OTHER_IMAGECHANGE_REPLAY: EventName<[]> = 'NET_COMM_OTHER_IMAGECHANGE_REPLAY';
  static readonly NET_COMM_PVE_JUMPNOTICE_REPLAY: EventName<[]> = 'NET_COMM_PVE_JUMPNOTICE_REPLAY';
  static readonly MSG_CLOSE_CHOOSELV: EventName<[]> = 'MSG_CLOSE_CHOOSELV';
  static readonly MSG_REFRESHMAP: EventName<[]> = 'MSG_REFRESHMAP';
  static readonly MSG_OPEN_MAP: EventName<[]> = 'MSG_OPEN_MAP';
  static readonly MSG_CLOSE_MAP: EventName<[]> = 'MSG_CLOSE_MAP';
  static readonly MSG_OPEN_ROOM: EventName<[]> = 'MSG_OPEN_ROOM';
  static readonly MSG_CLOSE_ROOM: EventName<[]> = 'MSG_CLOSE_ROOM';
  static readonly MSG_REFRESH_ROOM: EventName<[]> = 'MSG_REFRESH_ROOM';
  static readonly MSG_ROOM_CHAT: EventName<[text: string]> = 'MSG_ROOM_CHAT';
  static readonly MSG_IMAGE: EventName<[param: { strName: string; nImage: number }]> = 'MSG_IMAGE';
  /** A member's soldiers were replenished. */
  static readonly MSG_BUBING: EventName<[param: { strName: string }]> = 'MSG_BUBING';
  /** A member used the catching rope. */
  static readonly MSG_KUNXIANSHENG: EventName<[param: { strName: string }]> = 'MSG_KUNXIANSHENG';
  static readonly MSG_JUNP: EventName<[]> = 'MSG_JUNP';
  static readonly MSG_OPEN_FIELD: EventName<[param: { isUseing: boolean }]> = 'MSG_OPEN_FIELD';
  static readonly MSG_CLOSE_FIELD: EventName<[]> = 'MSG_CLOSE_FIELD';
  static readonly MSG_FIELD_CHAT: EventName<[text: string]> = 'MSG_FIELD_CHAT';
  static readonly MSG_FIGHT_BASK: EventName<[]> = 'MSG_FIGHT_BASK';
  static readonly MSG_FIGHT_FAIL: EventName<[]> = 'MSG_FIGHT_FAIL';
}
