import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import unique from './unique.messages';

/** Unique skills of generals. */
export class UniqueEventType extends noticesOf(unique) {
  static readonly UNIQUE_REFRESH_VIEW: EventName<[]> = 'unique_refresh_view';
}
