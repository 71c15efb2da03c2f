import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** The mailbox of reports. The replies are announced as they come. */
export class ReportEventType {
  static readonly OPEN_REPORT = 'open_report';
  static readonly NET_COMM_REPORTDETAIL_REQUEST = request('NET_COMM_REPORTDETAIL');
  static readonly NET_COMM_REPORTDETAIL_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORTDETAIL'>]> = 'NET_COMM_REPORTDETAIL_REPLAY';
  static readonly NET_COMM_REPORTDETAIL2_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORTDETAIL2'>]> = 'NET_COMM_REPORTDETAIL2_REPLAY';
  static readonly NET_COMM_REPORTDETAIL3_REQUEST = request('NET_COMM_REPORTDETAIL3');
  static readonly NET_COMM_REPORTDETAIL3_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORTDETAIL3'>]> = 'NET_COMM_REPORTDETAIL3_REPLAY';
  static readonly NET_COMM_REPORT_KIND_REQUEST = request('NET_COMM_REPORT_KIND');
  static readonly NET_COMM_REPORT_KIND_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORT_KIND'>]> = 'NET_COMM_REPORT_KIND_REPLAY';
  static readonly NET_COMM_REPORT_UNREAD_REQUEST = request('NET_COMM_REPORT_UNREAD');
  static readonly NET_COMM_REPORT_UNREAD_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORT_UNREAD'>]> = 'NET_COMM_REPORT_UNREAD_REPLAY';
  static readonly NET_COMM_REPORTDELETE_KIND_REQUEST = request('NET_COMM_REPORTDELETE_KIND');
  static readonly NET_COMM_REPORTDELETE_UNREAD_REQUEST = request('NET_COMM_REPORTDELETE_UNREAD');
  static readonly NET_COMM_REPORTDELETE_KIND_ALL_REQUEST = request('NET_COMM_REPORTDELETE_KIND_ALL');
}
