import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** The lands around the city and their farmers. */
export class OutsideEventType {
  static readonly OPEN_OUTSIDE = 'open_outside';
  static readonly NET_COMM_RESOURCECOLLECT_APPOINT_REQUEST = request('NET_COMM_RESOURCECOLLECT_APPOINT');
  static readonly NET_COMM_RESOURCECOLLECT_APPOINT_REPLAY: EventName<[reply: Reply<'NET_COMM_RESOURCECOLLECT_APPOINT'>]> =
    'NET_COMM_RESOURCECOLLECT_APPOINT_REPLAY';
  static readonly NET_COMM_RESOURCECOLLECT_ALL_REQUEST = request('NET_COMM_RESOURCECOLLECT_ALL');
  static readonly NET_COMM_RESOURCECOLLECT_ALL_REPLAY: EventName<[reply: Reply<'NET_COMM_RESOURCECOLLECT_ALL'>]> =
    'NET_COMM_RESOURCECOLLECT_ALL_REPLAY';
  static readonly MSG_ADD_ANIMATE_FARMER: EventName<[]> = 'MSG_ADD_ANIMATE_FARMER';
}
