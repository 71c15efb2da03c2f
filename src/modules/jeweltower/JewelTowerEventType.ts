import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** The jewel tower. */
export class JewelTowerEventType {
  static readonly OPEN_JEWEL_TOWER = 'open_jewel_tower';
  static readonly UPDATE_JEWEL_TOWER_SWEEP: EventName<[]> = 'update_jewel_tower_sweep';
  static readonly UPDATE_JEWEL_TOWER_RESETNUM: EventName<[]> = 'update_jewel_tower_resetnum';
  /** The floor or its defenders changed. */
  static readonly UPDATE_JEWEL_TOWER_BATTLE: EventName<[]> = 'update_jewel_tower_battle';
  static readonly UPDATE_JEWEL_TOWER_RANK: EventName<[]> = 'update_jewel_tower_rank';
  static readonly NET_COMM_TOWER_NPC_INFO_REQUEST = request('NET_COMM_TOWER_NPC_INFO');
  static readonly NET_COMM_TOWER_NPC_ATTACK_REQUEST = request('NET_COMM_TOWER_NPC_ATTACK');
  static readonly NET_COMM_TOWER_NPC_NUM_RESET_REQUEST = request('NET_COMM_TOWER_NPC_NUM_RESET');
  static readonly NET_COMM_TOWER_NPC_NUM_BUY_REQUEST = request('NET_COMM_TOWER_NPC_NUM_BUY');
  static readonly NET_COMM_TOWER_NPC_RANK_REQUEST = request('NET_COMM_TOWER_NPC_RANK');
  static readonly NET_COMM_TOWER_NPC_GENERAL_INFO_REQUEST = request('NET_COMM_TOWER_NPC_GENERAL_INFO');
}
