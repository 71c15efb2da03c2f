import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import wingequip from './wingequip.messages';

/** Wings and god equipment. */
export class WingEquipEventType extends noticesOf(wingequip) {
  /** A general has another wing, which is named where it took the place of one. */
  static readonly GENERAL_WING_REFRESH: EventName<[param?: { equipId: number }]> = 'GENERAL_WING_REFRESH';
}
