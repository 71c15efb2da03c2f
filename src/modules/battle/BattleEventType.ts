import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** Battle instances: the map of levels, the lobby, the room. */
export class BattleEventType {
  static readonly OPEN_BATTLE = 'open_battle';
  /** An army walks from one level to the next. */
  static readonly MSG_BATTLE_WALK_ANIMATE: EventName<[param: { start: string; end: string; count: number }]> = 'MSG_BATTLE_WALK_ANIMATE';
  static readonly NET_COMM_BATTLEMAPINFO_REQUEST: EventName<[]> = 'NET_COMM_BATTLEMAPINFO_REQUEST';
  static readonly NET_COMM_BATTLEMAPINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEMAPINFO'>]> = 'NET_COMM_BATTLEMAPINFO_REPLAY';
  static readonly NET_COMM_BATTLELOBBYINFO_REQUEST: EventName<[param: { level: number; page: number }]> = 'NET_COMM_BATTLELOBBYINFO_REQUEST';
  static readonly NET_COMM_BATTLELOBBYINFO_REPLAY: EventName<[]> = 'NET_COMM_BATTLELOBBYINFO_REPLAY';
  static readonly NET_COMM_BATTLEROOMINFO_REQUEST: EventName<[]> = 'NET_COMM_BATTLEROOMINFO_REQUEST';
  static readonly NET_COMM_BATTLEROOMINFO_REPLAY: EventName<[]> = 'NET_COMM_BATTLEROOMINFO_REPLAY';
  static readonly NET_COMM_BATTLEROOMJOIN_REQUEST: EventName<[param: {
    level: number; image: number; index: number; gens: number[]; inspire: number; secondCityId: number;
  }]> = 'NET_COMM_BATTLEROOMJOIN_REQUEST';
  static readonly NET_COMM_BATTLEROOMJOIN_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMJOIN'>]> = 'NET_COMM_BATTLEROOMJOIN_REPLAY';
  static readonly NET_COMM_BATTLEROOMLEAVE_REQUEST: EventName<[]> = 'NET_COMM_BATTLEROOMLEAVE_REQUEST';
  static readonly NET_COMM_BATTLEROOMLEAVE_REPLAY: EventName<[]> = 'NET_COMM_BATTLEROOMLEAVE_REPLAY';
  static readonly NET_COMM_BATTLEROOMKICKOFF_REQUEST: EventName<[param: { name: string }]> = 'NET_COMM_BATTLEROOMKICKOFF_REQUEST';
  static readonly NET_COMM_BATTLEROOMKICKOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMKICKOFF'>]> = 'NET_COMM_BATTLEROOMKICKOFF_REPLAY';
  static readonly NET_COMM_BATTLEROOMSORT_REQUEST: EventName<[param: { name: string; direction: number }]> = 'NET_COMM_BATTLEROOMSORT_REQUEST';
  static readonly NET_COMM_BATTLEROOMSORT_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMSORT'>]> = 'NET_COMM_BATTLEROOMSORT_REPLAY';
  static readonly NET_COMM_TASKENCOURAGEBATTLE_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_TASKENCOURAGEBATTLE_REQUEST';
  static readonly NET_COMM_TASKENCOURAGEBATTLE_REPLAY: EventName<[]> = 'NET_COMM_TASKENCOURAGEBATTLE_REPLAY';
  static readonly NET_COMM_BATTLEROOMCREAT_REQUEST: EventName<[param: {
    level: number; image: number; count: number; alliance: number; gens: number[]; inspire: number; secondCityId: number;
  }]> = 'NET_COMM_BATTLEROOMCREAT_REQUEST';
  static readonly NET_COMM_BATTLEROOMCREAT_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMCREAT'>]> = 'NET_COMM_BATTLEROOMCREAT_REPLAY';
  static readonly NET_COMM_BATTLEROOMDESTROY_REQUEST: EventName<[]> = 'NET_COMM_BATTLEROOMDESTROY_REQUEST';
  static readonly NET_COMM_BATTLEROOMDESTROY_REPLAY: EventName<[]> = 'NET_COMM_BATTLEROOMDESTROY_REPLAY';
  static readonly NET_COMM_BATTLEROOMJOINFAST_REQUEST: EventName<[param: { level: number; image: number; index: number }]> =
    'NET_COMM_BATTLEROOMJOINFAST_REQUEST';
  static readonly NET_COMM_BATTLEROOMJOINFAST_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMJOINFAST'>]> = 'NET_COMM_BATTLEROOMJOINFAST_REPLAY';
  static readonly NET_COMM_BATTLEROOMCREATFAST_REQUEST: EventName<[param: { level: number; image: number; count: number; alliance: number }]> =
    'NET_COMM_BATTLEROOMCREATFAST_REQUEST';
  static readonly NET_COMM_BATTLEROOMCREATFAST_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMCREATFAST'>]> =
    'NET_COMM_BATTLEROOMCREATFAST_REPLAY';
  static readonly NET_COMM_BATTLEROOMBEGIN_REQUEST: EventName<[]> = 'NET_COMM_BATTLEROOMBEGIN_REQUEST';
  static readonly NET_COMM_BATTLEROOMBEGIN_REPLAY: EventName<[]> = 'NET_COMM_BATTLEROOMBEGIN_REPLAY';
  static readonly NET_COMM_BATTLEROOMEND_REQUEST: EventName<[]> = 'NET_COMM_BATTLEROOMEND_REQUEST';
  static readonly NET_COMM_BATTLEROOMEND_REPLAY: EventName<[result: number]> = 'NET_COMM_BATTLEROOMEND_REPLAY';
  static readonly NET_COMM_BATTLE_OTHER_LEAVE_REQUEST: EventName<[]> = 'NET_COMM_BATTLE_OTHER_LEAVE_REQUEST';
  static readonly NET_COMM_BATTLE_OTHER_LEAVE_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLE_OTHER_LEAVE'>]> = 'NET_COMM_BATTLE_OTHER_LEAVE_REPLAY';
  static readonly NET_COMM_BATTLE_JUMP_REQUEST: EventName<[param: { level: number }]> = 'NET_COMM_BATTLE_JUMP_REQUEST';
  static readonly NET_COMM_BATTLE_JUMP_REPLAY: EventName<[param: { level: number; id: number }]> = 'NET_COMM_BATTLE_JUMP_REPLAY';
  static readonly NET_COMM_BATTLE_OTHER_JUMP_REQUEST: EventName<[]> = 'NET_COMM_BATTLE_OTHER_JUMP_REQUEST';
  static readonly NET_COMM_BATTLE_OTHER_JUMP_REPLAY: EventName<[]> = 'NET_COMM_BATTLE_OTHER_JUMP_REPLAY';
  static readonly NET_COMM_BATTLE_OWNERSUPPLY_REQUEST: EventName<[]> = 'NET_COMM_BATTLE_OWNERSUPPLY_REQUEST';
  static readonly NET_COMM_BATTLE_OWNERSUPPLY_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLE_OWNERSUPPLY'>]> = 'NET_COMM_BATTLE_OWNERSUPPLY_REPLAY';
  static readonly NET_COMM_BATTLE_OTHERSUPPLY_REQUEST: EventName<[]> = 'NET_COMM_BATTLE_OTHERSUPPLY_REQUEST';
  static readonly NET_COMM_BATTLE_OTHERSUPPLY_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLE_OTHERSUPPLY'>]> = 'NET_COMM_BATTLE_OTHERSUPPLY_REPLAY';
  static readonly NET_COMM_BATTLEROOMINVITE_REQUEST: EventName<[]> = 'NET_COMM_BATTLEROOMINVITE_REQUEST';
  static readonly NET_COMM_BATTLEROOMINVITE_REPLAY: EventName<[]> = 'NET_COMM_BATTLEROOMINVITE_REPLAY';
}
