import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import jewel from './jewel.messages';

/** Attribute stones. */
export class JewelEventType extends noticesOf(jewel) {
  static readonly OPEN_JEWEL = 'open_jewel';
  static readonly UPDATE_MERGE_VIEW: EventName<[]> = 'UPDATE_MERGE_VIEW';
  static readonly UPDATE_TAKE_VIEW: EventName<[]> = 'UPDATE_TAKE_VIEW';
  static readonly UPDATE_STONE_ITEM: EventName<[]> = 'UPDATE_STONE_ITEM';
}
