import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Unique skills of generals. */
export class UniqueEventType {
  static readonly UNIQUE_REFRESH_VIEW: EventName<[]> = 'unique_refresh_view';
  static readonly NET_COMM_UNIQUE_UPGRADE_REQUEST = request('NET_COMM_UNIQUE_UPGRADE');
  static readonly NET_COMM_UNIQUE_TIEOFF_REQUEST = request('NET_COMM_UNIQUE_TIEOFF');
  static readonly NET_COMM_UNIQUE_TIEUP_REQUEST = request('NET_COMM_UNIQUE_TIEUP');
}
