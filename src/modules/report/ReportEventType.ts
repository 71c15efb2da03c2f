import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The mailbox of battle reports. */
export class ReportEventType {
  static readonly OPEN_REPORT = 'open_report';
  static readonly NET_COMM_REPORTDETAIL_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_REPORTDETAIL_REQUEST';
  static readonly NET_COMM_REPORTDETAIL_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORTDETAIL'>]> = 'NET_COMM_REPORTDETAIL_REPLAY';
  static readonly NET_COMM_REPORTDETAIL2_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_REPORTDETAIL2_REQUEST';
  static readonly NET_COMM_REPORTDETAIL2_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORTDETAIL2'>]> = 'NET_COMM_REPORTDETAIL2_REPLAY';
  static readonly NET_COMM_REPORTDETAIL3_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_REPORTDETAIL3_REQUEST';
  static readonly NET_COMM_REPORTDETAIL3_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORTDETAIL3'>]> = 'NET_COMM_REPORTDETAIL3_REPLAY';
  static readonly NET_COMM_REPORTDELETE_KIND_REQUEST: EventName<[param: {
    page: number; pageNum: number; kind: number; arr: number[]; password: string;
  }]> = 'NET_COMM_REPORTDELETE_KIND_REQUEST';
  static readonly NET_COMM_REPORTDELETE_KIND_REPLAY: EventName<[]> = 'NET_COMM_REPORTDELETE_KIND_REPLAY';
  static readonly NET_COMM_REPORT_KIND_REQUEST: EventName<[param: { page: number; pageNum: number; kind: number }]> = 'NET_COMM_REPORT_KIND_REQUEST';
  static readonly NET_COMM_REPORT_KIND_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORT_KIND'>]> = 'NET_COMM_REPORT_KIND_REPLAY';
  static readonly NET_COMM_REPORT_UNREAD_REQUEST: EventName<[param: { page: number; pageNum: number }]> = 'NET_COMM_REPORT_UNREAD_REQUEST';
  static readonly NET_COMM_REPORT_UNREAD_REPLAY: EventName<[reply: Reply<'NET_COMM_REPORT_UNREAD'>]> = 'NET_COMM_REPORT_UNREAD_REPLAY';
  static readonly NET_COMM_REPORTDELETE_UNREAD_REQUEST: EventName<[param: { page: number; pageNum: number; arr: number[]; password: string }]> =
    'NET_COMM_REPORTDELETE_UNREAD_REQUEST';
  static readonly NET_COMM_REPORTDELETE_UNREAD_REPLAY: EventName<[]> = 'NET_COMM_REPORTDELETE_UNREAD_REPLAY';
  static readonly NET_COMM_REPORTDELETE_KIND_ALL_REQUEST: EventName<[param: { kind: number; password: string }]> =
    'NET_COMM_REPORTDELETE_KIND_ALL_REQUEST';
  static readonly NET_COMM_REPORTDELETE_KIND_ALL_REPLAY: EventName<[]> = 'NET_COMM_REPORTDELETE_KIND_ALL_REPLAY';
}
