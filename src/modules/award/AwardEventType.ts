import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import award from './award.messages';

/** Online, daily and holiday gifts. */
export class AwardEventType extends noticesOf(award) {
  static readonly OPEN_AWARD = 'open_award';
  static readonly UPDATE_AWARD: EventName<[]> = 'update_award';
  /** A daily gift or the holiday gift was taken. */
  static readonly UPDATE_CELL: EventName<[]> = 'update_cell';
}
