import type { EventName } from '../../core/GEventDispatcher';

/** Unique skills of generals. */
export class UniqueEventType {
  static readonly OPEN_UNIQUE = 'open_unique';
  static readonly UNIQUE_REFRESH_VIEW: EventName<[]> = 'unique_refresh_view';
  static readonly NET_COMM_UNIQUE_INFO_REQUEST: EventName<[]> = 'NET_COMM_UNIQUE_INFO_REQUEST';
  static readonly NET_COMM_UNIQUE_INFO_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_INFO_REPLAY';
  static readonly NET_COMM_UNIQUE_UPGRADE_REQUEST: EventName<[param: { genId: number; skillId: number }]> = 'NET_COMM_UNIQUE_UPGRADE_REQUEST';
  static readonly NET_COMM_UNIQUE_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_UPGRADE_REPLAY';
  static readonly NET_COMM_UNIQUE_TIEOFF_REQUEST: EventName<[param: { genId: number; skillId: number; password: string }]> =
    'NET_COMM_UNIQUE_TIEOFF_REQUEST';
  static readonly NET_COMM_UNIQUE_TIEOFF_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_TIEOFF_REPLAY';
  static readonly NET_COMM_UNIQUE_TIEUP_REQUEST: EventName<[param: { genId: number; skillId: number }]> = 'NET_COMM_UNIQUE_TIEUP_REQUEST';
  static readonly NET_COMM_UNIQUE_TIEUP_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_TIEUP_REPLAY';
  static readonly NET_COMM_UNIQUE_REQUEST: EventName<[]> = 'NET_COMM_UNIQUE_REQUEST';
  static readonly NET_COMM_UNIQUE_REPLAY: EventName<[]> = 'NET_COMM_UNIQUE_REPLAY';
}
