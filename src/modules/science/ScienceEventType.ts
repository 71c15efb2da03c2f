import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf } from '../../net/messages';
import science from './science.messages';

/** Research. */
export class ScienceEventType extends noticesOf(science) {
  static readonly NET_COMM_SCIENCEINFO_REPLAY: EventName<[]> = 'NET_COMM_SCIENCEINFO_REPLAY';
  static readonly NET_COMM_SCIENCEUPGRADE_REPLAY: EventName<[]> = 'NET_COMM_SCIENCEUPGRADE_REPLAY';
  static readonly NET_COMM_SCIENCEUPCOMPLETE_REPLAY: EventName<[]> = 'NET_COMM_SCIENCEUPCOMPLETE_REPLAY';
  static readonly NET_COMM_SCIENCECANCEL_REPLAY: EventName<[]> = 'NET_COMM_SCIENCECANCEL_REPLAY';
  static readonly NET_COMM_SCIENCESPEEDUP_REPLAY: EventName<[]> = 'NET_COMM_SCIENCESPEEDUP_REPLAY';
}
