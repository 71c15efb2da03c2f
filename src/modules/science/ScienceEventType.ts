import type { EventName } from '../../core/GEventDispatcher';

/** Research. */
export class ScienceEventType {
  static readonly OPEN_SCIENCE = 'open_science';
  static readonly NET_COMM_SCIENCEINFO_REQUEST: EventName<[]> = 'NET_COMM_SCIENCEINFO_REQUEST';
  static readonly NET_COMM_SCIENCEINFO_REPLAY: EventName<[]> = 'NET_COMM_SCIENCEINFO_REPLAY';
  static readonly NET_COMM_SCIENCEUPGRADE_REQUEST: EventName<[param: { nType: number }]> = 'NET_COMM_SCIENCEUPGRADE_REQUEST';
  static readonly NET_COMM_SCIENCEUPGRADE_REPLAY: EventName<[]> = 'NET_COMM_SCIENCEUPGRADE_REPLAY';
  static readonly NET_COMM_SCIENCEUPCOMPLETE_REQUEST: EventName<[param: { nType: number }]> = 'NET_COMM_SCIENCEUPCOMPLETE_REQUEST';
  static readonly NET_COMM_SCIENCEUPCOMPLETE_REPLAY: EventName<[]> = 'NET_COMM_SCIENCEUPCOMPLETE_REPLAY';
  static readonly NET_COMM_SCIENCECANCEL_REQUEST: EventName<[param: { nType: number }]> = 'NET_COMM_SCIENCECANCEL_REQUEST';
  static readonly NET_COMM_SCIENCECANCEL_REPLAY: EventName<[]> = 'NET_COMM_SCIENCECANCEL_REPLAY';
  static readonly NET_COMM_SCIENCESPEEDUP_REQUEST: EventName<[param: { nType: number; nPropId: number; nNum: number }]> =
    'NET_COMM_SCIENCESPEEDUP_REQUEST';
  static readonly NET_COMM_SCIENCESPEEDUP_REPLAY: EventName<[]> = 'NET_COMM_SCIENCESPEEDUP_REPLAY';
}
