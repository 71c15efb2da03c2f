import type { EventName } from '../../core/GEventDispatcher';

/** The jewel tower. */
export class JewelTowerEventType {
  static readonly OPEN_JEWEL_TOWER = 'open_jewel_tower';
  static readonly UPDATE_JEWEL_TOWER_SWEEP: EventName<[]> = 'update_jewel_tower_sweep';
  static readonly UPDATE_JEWEL_TOWER_RESETNUM: EventName<[]> = 'update_jewel_tower_resetnum';
  /** The floor or its defenders changed. */
  static readonly UPDATE_JEWEL_TOWER_BATTLE: EventName<[]> = 'update_jewel_tower_battle';
  static readonly UPDATE_JEWEL_TOWER_RANK: EventName<[]> = 'update_jewel_tower_rank';
  static readonly NET_COMM_TOWER_NPC_INFO_REQUEST: EventName<[]> = 'NET_COMM_TOWER_NPC_INFO_REQUEST';
  static readonly NET_COMM_TOWER_NPC_INFO_REPLAY: EventName<[]> = 'NET_COMM_TOWER_NPC_INFO_REPLAY';
  static readonly NET_COMM_TOWER_NPC_ATTACK_REQUEST: EventName<[param: { gens: number[]; inspire: number }]> = 'NET_COMM_TOWER_NPC_ATTACK_REQUEST';
  static readonly NET_COMM_TOWER_NPC_ATTACK_REPLAY: EventName<[]> = 'NET_COMM_TOWER_NPC_ATTACK_REPLAY';
  static readonly NET_COMM_TOWER_NPC_NUM_RESET_REQUEST: EventName<[]> = 'NET_COMM_TOWER_NPC_NUM_RESET_REQUEST';
  static readonly NET_COMM_TOWER_NPC_NUM_RESET_REPLAY: EventName<[]> = 'NET_COMM_TOWER_NPC_NUM_RESET_REPLAY';
  static readonly NET_COMM_TOWER_NPC_NUM_BUY_REQUEST: EventName<[]> = 'NET_COMM_TOWER_NPC_NUM_BUY_REQUEST';
  static readonly NET_COMM_TOWER_NPC_NUM_BUY_REPLAY: EventName<[]> = 'NET_COMM_TOWER_NPC_NUM_BUY_REPLAY';
  static readonly NET_COMM_TOWER_NPC_RANK_REQUEST: EventName<[]> = 'NET_COMM_TOWER_NPC_RANK_REQUEST';
  static readonly NET_COMM_TOWER_NPC_RANK_REPLAY: EventName<[]> = 'NET_COMM_TOWER_NPC_RANK_REPLAY';
  static readonly NET_COMM_TOWER_NPC_GENERAL_INFO_REQUEST: EventName<[]> = 'NET_COMM_TOWER_NPC_GENERAL_INFO_REQUEST';
  static readonly NET_COMM_TOWER_NPC_GENERAL_INFO_REPLAY: EventName<[]> = 'NET_COMM_TOWER_NPC_GENERAL_INFO_REPLAY';
}
