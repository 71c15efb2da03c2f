import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import zhengba from './zhengba.messages';

/** The faction contest. `level` is the number of a city. */
export class ZhengbaEventType extends noticesOf(zhengba) {
  static readonly OPEN_ZHENGBA = 'open_zhengba';
  static readonly NET_COMM_FORCEMAPINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEMAPINFO'>]> = 'NET_COMM_FORCEMAPINFO_REPLAY';
  static readonly NET_COMM_FORCELOBBYINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCELOBBYINFO'>]> = 'NET_COMM_FORCELOBBYINFO_REPLAY';
  static readonly NET_COMM_FORCEROOMINFO_REPLAY: EventName<[]> = 'NET_COMM_FORCEROOMINFO_REPLAY';
  static readonly NET_COMM_FORCEROOMJOIN_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMJOIN'>]> = 'NET_COMM_FORCEROOMJOIN_REPLAY';
  static readonly NET_COMM_FORCEROOMLEAVE_REPLAY: EventName<[reply?: Reply<'NET_COMM_FORCEROOMLEAVE'>]> = 'NET_COMM_FORCEROOMLEAVE_REPLAY';
  static readonly NET_COMM_FORCEROOMKICKOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMKICKOFF'>]> = 'NET_COMM_FORCEROOMKICKOFF_REPLAY';
  static readonly NET_COMM_FORCEROOMCREAT_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMCREAT'>]> = 'NET_COMM_FORCEROOMCREAT_REPLAY';
  static readonly NET_COMM_FORCEROOMDESTROY_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMDESTROY'>]> = 'NET_COMM_FORCEROOMDESTROY_REPLAY';
  static readonly NET_COMM_FORCEROOMCREATFAST_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMCREATFAST'>]> = 'NET_COMM_FORCEROOMCREATFAST_REPLAY';
  static readonly NET_COMM_FORCEROOMEND_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMEND'>]> = 'NET_COMM_FORCEROOMEND_REPLAY';
  static readonly NET_COMM_FORCEROOMCAPTURED_REPLAY: EventName<[]> = 'NET_COMM_FORCEROOMCAPTURED_REPLAY';
  static readonly NET_COMM_FORCE_RESULT_REPLAY: EventName<[]> = 'NET_COMM_FORCE_RESULT_REPLAY';
  static readonly NET_COMM_FORCE_OTHER_LEAVE_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCE_OTHER_LEAVE'>]> = 'NET_COMM_FORCE_OTHER_LEAVE_REPLAY';
}
