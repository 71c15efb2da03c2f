import type { EventName } from '../../core/GEventDispatcher';
import { request } from '../../net/messages';

/** Research. */
export class ScienceEventType {
  static readonly NET_COMM_SCIENCEUPGRADE_REQUEST = request('NET_COMM_SCIENCEUPGRADE');
  static readonly NET_COMM_SCIENCEUPGRADE_REPLAY: EventName<[]> = 'NET_COMM_SCIENCEUPGRADE_REPLAY';
  static readonly NET_COMM_SCIENCEUPCOMPLETE_REQUEST = request('NET_COMM_SCIENCEUPCOMPLETE');
  static readonly NET_COMM_SCIENCEUPCOMPLETE_REPLAY: EventName<[]> = 'NET_COMM_SCIENCEUPCOMPLETE_REPLAY';
  static readonly NET_COMM_SCIENCECANCEL_REQUEST = request('NET_COMM_SCIENCECANCEL');
  static readonly NET_COMM_SCIENCECANCEL_REPLAY: EventName<[]> = 'NET_COMM_SCIENCECANCEL_REPLAY';
  static readonly NET_COMM_SCIENCESPEEDUP_REQUEST = request('NET_COMM_SCIENCESPEEDUP');
  static readonly NET_COMM_SCIENCESPEEDUP_REPLAY: EventName<[]> = 'NET_COMM_SCIENCESPEEDUP_REPLAY';
}
