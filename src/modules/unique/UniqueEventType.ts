import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Unique skills of generals. */
export class UniqueEventType {
  static readonly OPEN_UNIQUE = 'open_unique';
  static readonly UNIQUE_REFRESH_VIEW: EventName<[]> = 'unique_refresh_view';
  static readonly NET_COMM_UNIQUE_INFO_REQUEST = request('NET_COMM_UNIQUE_INFO');
  static readonly NET_COMM_UNIQUE_INFO_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_INFO_REPLAY';
  static readonly NET_COMM_UNIQUE_UPGRADE_REQUEST = request('NET_COMM_UNIQUE_UPGRADE');
  static readonly NET_COMM_UNIQUE_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_UPGRADE_REPLAY';
  static readonly NET_COMM_UNIQUE_TIEOFF_REQUEST = request('NET_COMM_UNIQUE_TIEOFF');
  static readonly NET_COMM_UNIQUE_TIEOFF_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_TIEOFF_REPLAY';
  static readonly NET_COMM_UNIQUE_TIEUP_REQUEST = request('NET_COMM_UNIQUE_TIEUP');
  static readonly NET_COMM_UNIQUE_TIEUP_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_TIEUP_REPLAY';
  static readonly NET_COMM_UNIQUE_REQUEST = request('NET_COMM_UNIQUE');
  static readonly NET_COMM_UNIQUE_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_REPLAY';
}
