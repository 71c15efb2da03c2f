import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** Carts on the road, and robbing them. */
export class EscortEventType {
  static readonly OPEN_ESCORT = 'open_escort';
  static readonly ESCORT_SHINE_BTN: EventName<[]> = 'ESCORT_SHINE_BTN';
  static readonly NET_TRANSPORT_GOOD_REQUEST = request('NET_COMM_TRANSPORT_GOOD');
  static readonly NET_TRANSPORT_GOOD_REPLAY: EventName<[]> = 'NET_TRANSPORT_GOOD_REPLAY';
  static readonly NET_TRANSPORT_GOOD_FINISH_NOTIFY_REPLAY: EventName<[param: { escortId: number }]> = 'NET_TRANSPORT_GOOD_FINISH_NOTIFY_REPLAY';
  static readonly NET_TRANSPORT_GOOD_SELF_INFO_REQUEST = request('NET_COMM_TRANSPORT_GOOD_SELF_INFO');
  static readonly NET_TRANSPORT_GOOD_SELF_INFO_REPLAY: EventName<[param: { escortId: number }]> = 'NET_TRANSPORT_GOOD_SELF_INFO_REPLAY';
  static readonly NET_TRANSPORT_GOOD_OTHER_INFO_REQUEST = request('NET_COMM_TRANSPORT_GOOD_OTHER_INFO');
  static readonly NET_TRANSPORT_GOOD_OTHER_INFO_REPLAY: EventName<[param: { escortId: number }]> = 'NET_TRANSPORT_GOOD_OTHER_INFO_REPLAY';
  static readonly NET_TRANSPORT_GOOD_LIST_INFO_REQUEST = request('NET_COMM_TRANSPORT_GOOD_LIST_INFO');
  static readonly NET_TRANSPORT_GOOD_LIST_INFO_REPLAY: EventName<[]> = 'NET_TRANSPORT_GOOD_LIST_INFO_REPLAY';
  static readonly NET_TRANSPORT_GOOD_ROB_REQUEST = request('NET_COMM_TRANSPORT_GOOD_ROB');
  static readonly NET_TRANSPORT_GOOD_ROB_REPLAY: EventName<[reply: Reply<'NET_COMM_TRANSPORT_GOOD_ROB'>]> = 'NET_TRANSPORT_GOOD_ROB_REPLAY';
  static readonly NET_TRANSPORT_GOOD_ADD_REQUEST = request('NET_COMM_TRANSPORT_GOOD_ADD');
  static readonly NET_TRANSPORT_GOOD_ADD_REPLAY: EventName<[]> = 'NET_TRANSPORT_GOOD_ADD_REPLAY';
  static readonly NET_TRANSPORT_GOOD_ROB_ADD_REQUEST = request('NET_COMM_TRANSPORT_GOOD_ROB_ADD');
  static readonly NET_TRANSPORT_GOOD_ROB_ADD_REPLAY: EventName<[]> = 'NET_TRANSPORT_GOOD_ROB_ADD_REPLAY';
  static readonly NET_TRANSPORT_GOOD_ENCOURAGE_REQUEST = request('NET_COMM_TRANSPORT_GOOD_ENCOURAGE');
  static readonly NET_TRANSPORT_GOOD_ENCOURAGE_REPLAY: EventName<[reply: Reply<'NET_COMM_TRANSPORT_GOOD_ENCOURAGE'>]> =
    'NET_TRANSPORT_GOOD_ENCOURAGE_REPLAY';
  static readonly NET_TRANSPORT_GOOD_LEAVE_REQUEST = request('NET_COMM_TRANSPORT_GOOD_LEAVE');
  static readonly NET_TRANSPORT_GOOD_NOTIFY_REPLAY: EventName<[reply: Reply<'NET_COMM_TRANSPORT_GOOD_NOTIFY'>]> = 'NET_TRANSPORT_GOOD_NOTIFY_REPLAY';
  static readonly NET_TRANSPORT_GOOD_EVENT_NOTIFY_REPLAY: EventName<[]> = 'NET_TRANSPORT_GOOD_EVENT_NOTIFY_REPLAY';
}
