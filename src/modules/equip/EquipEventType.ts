import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import equip from './equip.messages';

/** What the equipment master gave: nothing where there was no room for it. */
export interface Draw {
  result: number;
  tmp?: { nEquipType: number; nEquipId: number }[];
}

/** Equipment of generals. */
export class EquipEventType extends noticesOf(equip) {
  static readonly OPEN_EQUIP = 'open_equip';
  static readonly NET_COMM_FREE_MASTER_REPLAY: EventName<[draw: Draw]> = 'NET_COMM_FREE_MASTER_REPLAY';
  static readonly NET_COMM_MASTER_REPLAY: EventName<[draw: Draw]> = 'NET_COMM_MASTER_REPLAY';
}
