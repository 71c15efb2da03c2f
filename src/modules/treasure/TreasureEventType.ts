import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import treasure from './treasure.messages';

/** The treasure hunt. */
export class TreasureEventType extends noticesOf(treasure) {
  static readonly OPEN_TREASURE = 'open_treasure';
  static readonly OPEN_TREASURE_WATCH: EventName<[]> = 'open_treasure_watch';
  static readonly OPEN_TREASURE_TRAP: EventName<[]> = 'open_treasure_trap';
  static readonly UPDATE_TREASURE_ITEM: EventName<[]> = 'update_treasure_item';
  /** With the names of the lords who hold the treasure. */
  static readonly UPDATE_TREASURE_WATCH: EventName<[param: { arr: string[] }]> = 'update_treasure_watch';
}
