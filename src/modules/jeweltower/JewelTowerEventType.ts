import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import jeweltower from './jeweltower.messages';

/** The jewel tower. */
export class JewelTowerEventType extends noticesOf(jeweltower) {
  static readonly OPEN_JEWEL_TOWER = 'open_jewel_tower';
  static readonly UPDATE_JEWEL_TOWER_SWEEP: EventName<[]> = 'update_jewel_tower_sweep';
  static readonly UPDATE_JEWEL_TOWER_RESETNUM: EventName<[]> = 'update_jewel_tower_resetnum';
  /** The floor or its defenders changed. */
  static readonly UPDATE_JEWEL_TOWER_BATTLE: EventName<[]> = 'update_jewel_tower_battle';
  static readonly UPDATE_JEWEL_TOWER_RANK: EventName<[]> = 'update_jewel_tower_rank';
}
