import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import outside from './outside.messages';

/** The lands around the city and their farmers. */
export class OutsideEventType extends noticesOf(outside) {
  static readonly OPEN_OUTSIDE = 'open_outside';
  static readonly NET_COMM_RESOURCECOLLECT_APPOINT_REPLAY: EventName<[reply: Reply<'NET_COMM_RESOURCECOLLECT_APPOINT'>]> =
    'NET_COMM_RESOURCECOLLECT_APPOINT_REPLAY';
  static readonly NET_COMM_RESOURCECOLLECT_ALL_REPLAY: EventName<[reply: Reply<'NET_COMM_RESOURCECOLLECT_ALL'>]> =
    'NET_COMM_RESOURCECOLLECT_ALL_REPLAY';
  /** How far the harvest of some lands is. */
  static readonly NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS_REPLAY: EventName<[landIds: readonly number[]]> = 'NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS_REPLAY';
  static readonly MSG_ADD_ANIMATE_FARMER: EventName<[]> = 'MSG_ADD_ANIMATE_FARMER';
}
