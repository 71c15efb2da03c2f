import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import battle from './battle.messages';

/** Battle instances: the map of levels, the lobby, the room. */
export class BattleEventType extends noticesOf(battle) {
  static readonly OPEN_BATTLE = 'open_battle';
  /** An army is to walk from one level of the map to another, by their ids; there a room for `count` opens. */
  static readonly MSG_BATTLE_WALK_ANIMATE: EventName<[param: { start: number; end: number; count: number }]> = 'MSG_BATTLE_WALK_ANIMATE';
  static readonly NET_COMM_BATTLEMAPINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEMAPINFO'>]> = 'NET_COMM_BATTLEMAPINFO_REPLAY';
  static readonly NET_COMM_BATTLELOBBYINFO_REPLAY: EventName<[]> = 'NET_COMM_BATTLELOBBYINFO_REPLAY';
  static readonly NET_COMM_BATTLEROOMINFO_REPLAY: EventName<[]> = 'NET_COMM_BATTLEROOMINFO_REPLAY';
  static readonly NET_COMM_BATTLEROOMJOIN_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMJOIN'>]> = 'NET_COMM_BATTLEROOMJOIN_REPLAY';
  static readonly NET_COMM_BATTLEROOMKICKOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMKICKOFF'>]> = 'NET_COMM_BATTLEROOMKICKOFF_REPLAY';
  static readonly NET_COMM_BATTLEROOMSORT_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMSORT'>]> = 'NET_COMM_BATTLEROOMSORT_REPLAY';
  static readonly NET_COMM_BATTLEROOMCREAT_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMCREAT'>]> = 'NET_COMM_BATTLEROOMCREAT_REPLAY';
  static readonly NET_COMM_BATTLEROOMJOINFAST_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMJOINFAST'>]> = 'NET_COMM_BATTLEROOMJOINFAST_REPLAY';
  static readonly NET_COMM_BATTLEROOMCREATFAST_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLEROOMCREATFAST'>]> = 'NET_COMM_BATTLEROOMCREATFAST_REPLAY';
  static readonly NET_COMM_BATTLEROOMEND_REPLAY: EventName<[result: number]> = 'NET_COMM_BATTLEROOMEND_REPLAY';
  static readonly NET_COMM_BATTLE_OTHER_LEAVE_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLE_OTHER_LEAVE'>]> = 'NET_COMM_BATTLE_OTHER_LEAVE_REPLAY';
  static readonly NET_COMM_BATTLE_JUMP_REPLAY: EventName<[param: { level: number; id: number }]> = 'NET_COMM_BATTLE_JUMP_REPLAY';
  static readonly NET_COMM_BATTLE_OWNERSUPPLY_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLE_OWNERSUPPLY'>]> = 'NET_COMM_BATTLE_OWNERSUPPLY_REPLAY';
  static readonly NET_COMM_BATTLE_OTHERSUPPLY_REPLAY: EventName<[reply: Reply<'NET_COMM_BATTLE_OTHERSUPPLY'>]> = 'NET_COMM_BATTLE_OTHERSUPPLY_REPLAY';
}
