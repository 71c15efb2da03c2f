import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** Carts on the road, and robbing them. */
export class EscortEventType {
  static readonly OPEN_ESCORT = 'open_escort';
  /** Asks to buy one more robbery. */
  static readonly ESCORT_ROLE_CLICK: EventName<[]> = 'ESCORT_ROLE_CLICK';
  static readonly ESCORT_SHINE_BTN: EventName<[]> = 'ESCORT_SHINE_BTN';
  static readonly NET_TRANSPORT_GOOD_REQUEST: EventName<[param: { myPic: number; ids: number[] }]> = 'NET_TRANSPORT_GOOD_REQUEST';
  static readonly NET_TRANSPORT_GOOD_REPLAY: EventName<[]> = 'NET_TRANSPORT_GOOD_REPLAY';
  static readonly NET_TRANSPORT_GOOD_FINISH_NOTIFY_REPLAY: EventName<[param: { escortId: number }]> = 'NET_TRANSPORT_GOOD_FINISH_NOTIFY_REPLAY';
  static readonly NET_TRANSPORT_GOOD_SELF_INFO_REQUEST: EventName<[param: { escortId: number }]> = 'NET_TRANSPORT_GOOD_SELF_INFO_REQUEST';
  static readonly NET_TRANSPORT_GOOD_SELF_INFO_REPLAY: EventName<[param: { escortId: number }]> = 'NET_TRANSPORT_GOOD_SELF_INFO_REPLAY';
  static readonly NET_TRANSPORT_GOOD_OTHER_INFO_REQUEST: EventName<[param: { escortId: number }]> = 'NET_TRANSPORT_GOOD_OTHER_INFO_REQUEST';
  static readonly NET_TRANSPORT_GOOD_OTHER_INFO_REPLAY: EventName<[param: { escortId: number }]> = 'NET_TRANSPORT_GOOD_OTHER_INFO_REPLAY';
  static readonly NET_TRANSPORT_GOOD_LIST_INFO_REQUEST: EventName<[]> = 'NET_TRANSPORT_GOOD_LIST_INFO_REQUEST';
  static readonly NET_TRANSPORT_GOOD_LIST_INFO_REPLAY: EventName<[]> = 'NET_TRANSPORT_GOOD_LIST_INFO_REPLAY';
  static readonly NET_TRANSPORT_GOOD_ROB_REQUEST: EventName<[param: { escortId: number; ids: number[] }]> = 'NET_TRANSPORT_GOOD_ROB_REQUEST';
  static readonly NET_TRANSPORT_GOOD_ROB_REPLAY: EventName<[reply: Reply<'NET_COMM_TRANSPORT_GOOD_ROB'>]> = 'NET_TRANSPORT_GOOD_ROB_REPLAY';
  static readonly NET_TRANSPORT_GOOD_ROBED_NOTIFY_REPLAY: EventName<[reply: Reply<'NET_COMM_TRANSPORT_GOOD_ROBED_NOTIFY'>]> =
    'NET_TRANSPORT_GOOD_ROBED_NOTIFY_REPLAY';
  static readonly NET_TRANSPORT_GOOD_ADD_REQUEST: EventName<[]> = 'NET_TRANSPORT_GOOD_ADD_REQUEST';
  static readonly NET_TRANSPORT_GOOD_ADD_REPLAY: EventName<[]> = 'NET_TRANSPORT_GOOD_ADD_REPLAY';
  static readonly NET_TRANSPORT_GOOD_ROB_ADD_REQUEST: EventName<[]> = 'NET_TRANSPORT_GOOD_ROB_ADD_REQUEST';
  static readonly NET_TRANSPORT_GOOD_ROB_ADD_REPLAY: EventName<[]> = 'NET_TRANSPORT_GOOD_ROB_ADD_REPLAY';
  static readonly NET_TRANSPORT_GOOD_ENCOURAGE_REQUEST: EventName<[param: { escortId: number }]> = 'NET_TRANSPORT_GOOD_ENCOURAGE_REQUEST';
  static readonly NET_TRANSPORT_GOOD_ENCOURAGE_REPLAY: EventName<[reply: Reply<'NET_COMM_TRANSPORT_GOOD_ENCOURAGE'>]> =
    'NET_TRANSPORT_GOOD_ENCOURAGE_REPLAY';
  static readonly NET_TRANSPORT_GOOD_LEAVE_REQUEST: EventName<[]> = 'NET_TRANSPORT_GOOD_LEAVE_REQUEST';
  static readonly NET_TRANSPORT_GOOD_LEAVE_REPLAY: EventName<[]> = 'NET_TRANSPORT_GOOD_LEAVE_REPLAY';
  static readonly NET_TRANSPORT_GOOD_NOTIFY_REPLAY: EventName<[reply: Reply<'NET_COMM_TRANSPORT_GOOD_NOTIFY'>]> = 'NET_TRANSPORT_GOOD_NOTIFY_REPLAY';
  static readonly NET_TRANSPORT_GOOD_EVENT_NOTIFY_REPLAY: EventName<[reply: Reply<'NET_COMM_TRANSPORT_GOOD_EVENT_NOTIFY'>]> =
    'NET_TRANSPORT_GOOD_EVENT_NOTIFY_REPLAY';
}
