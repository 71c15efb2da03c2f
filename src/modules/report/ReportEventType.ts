import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import report from './report.messages';

/** The mailbox of reports. The replies are announced as they come. */
export class ReportEventType extends noticesOf(report) {
  static readonly OPEN_REPORT = 'open_report';
  static readonly NET_COMM_REPORTDETAIL_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORTDETAIL'>]> = 'NET_COMM_REPORTDETAIL_REPLAY';
  static readonly NET_COMM_REPORTDETAIL2_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORTDETAIL2'>]> = 'NET_COMM_REPORTDETAIL2_REPLAY';
  static readonly NET_COMM_REPORTDETAIL3_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORTDETAIL3'>]> = 'NET_COMM_REPORTDETAIL3_REPLAY';
  static readonly NET_COMM_REPORT_KIND_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORT_KIND'>]> = 'NET_COMM_REPORT_KIND_REPLAY';
  static readonly NET_COMM_REPORT_UNREAD_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORT_UNREAD'>]> = 'NET_COMM_REPORT_UNREAD_REPLAY';
}
