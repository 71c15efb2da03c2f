import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The faction contest. `level` is the number of a city. */
export class ZhengbaEventType {
  static readonly OPEN_ZHENGBA = 'open_zhengba';
  static readonly NET_COMM_FORCEMAPINFO_REQUEST: EventName<[]> = 'NET_COMM_FORCEMAPINFO_REQUEST';
  static readonly NET_COMM_FORCEMAPINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEMAPINFO'>]> = 'NET_COMM_FORCEMAPINFO_REPLAY';
  static readonly NET_COMM_FORCELOBBYINFO_REQUEST: EventName<[param: { level: number; page: number }]> = 'NET_COMM_FORCELOBBYINFO_REQUEST';
  static readonly NET_COMM_FORCELOBBYINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCELOBBYINFO'>]> = 'NET_COMM_FORCELOBBYINFO_REPLAY';
  static readonly NET_COMM_FORCEROOMINFO_REQUEST: EventName<[]> = 'NET_COMM_FORCEROOMINFO_REQUEST';
  static readonly NET_COMM_FORCEROOMINFO_REPLAY: EventName<[]> = 'NET_COMM_FORCEROOMINFO_REPLAY';
  static readonly NET_COMM_FORCEROOMJOIN_REQUEST: EventName<[param: {
    level: number; image: number; index: number; gens: number[]; inspire: number;
  }]> = 'NET_COMM_FORCEROOMJOIN_REQUEST';
  static readonly NET_COMM_FORCEROOMJOIN_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMJOIN'>]> = 'NET_COMM_FORCEROOMJOIN_REPLAY';
  static readonly NET_COMM_FORCEROOMLEAVE_REQUEST: EventName<[]> = 'NET_COMM_FORCEROOMLEAVE_REQUEST';
  static readonly NET_COMM_FORCEROOMLEAVE_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMLEAVE'>]> = 'NET_COMM_FORCEROOMLEAVE_REPLAY';
  static readonly NET_COMM_FORCEROOMKICKOFF_REQUEST: EventName<[param: { name: string }]> = 'NET_COMM_FORCEROOMKICKOFF_REQUEST';
  static readonly NET_COMM_FORCEROOMKICKOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMKICKOFF'>]> = 'NET_COMM_FORCEROOMKICKOFF_REPLAY';
  static readonly NET_COMM_FORCEROOMSORT_REQUEST: EventName<[]> = 'NET_COMM_FORCEROOMSORT_REQUEST';
  static readonly NET_COMM_FORCEROOMSORT_REPLAY: EventName<[]> = 'NET_COMM_FORCEROOMSORT_REPLAY';
  static readonly NET_COMM_FORCEROOMCREAT_REQUEST: EventName<[param: { level: number; image: number; gens: number[]; inspire: number }]> =
    'NET_COMM_FORCEROOMCREAT_REQUEST';
  static readonly NET_COMM_FORCEROOMCREAT_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMCREAT'>]> = 'NET_COMM_FORCEROOMCREAT_REPLAY';
  static readonly NET_COMM_FORCEROOMDESTROY_REQUEST: EventName<[]> = 'NET_COMM_FORCEROOMDESTROY_REQUEST';
  static readonly NET_COMM_FORCEROOMDESTROY_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMDESTROY'>]> = 'NET_COMM_FORCEROOMDESTROY_REPLAY';
  static readonly NET_COMM_FORCEROOMCREATFAST_REQUEST: EventName<[param: { level: number; image: number }]> = 'NET_COMM_FORCEROOMCREATFAST_REQUEST';
  static readonly NET_COMM_FORCEROOMCREATFAST_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMCREATFAST'>]> = 'NET_COMM_FORCEROOMCREATFAST_REPLAY';
  static readonly NET_COMM_FORCEROOMBEGIN_REQUEST: EventName<[]> = 'NET_COMM_FORCEROOMBEGIN_REQUEST';
  static readonly NET_COMM_FORCEROOMBEGIN_REPLAY: EventName<[]> = 'NET_COMM_FORCEROOMBEGIN_REPLAY';
  static readonly NET_COMM_FORCEROOMEND_REQUEST: EventName<[]> = 'NET_COMM_FORCEROOMEND_REQUEST';
  static readonly NET_COMM_FORCEROOMEND_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCEROOMEND'>]> = 'NET_COMM_FORCEROOMEND_REPLAY';
  static readonly NET_COMM_FORCEROOMCAPTURED_REQUEST: EventName<[]> = 'NET_COMM_FORCEROOMCAPTURED_REQUEST';
  static readonly NET_COMM_FORCEROOMCAPTURED_REPLAY: EventName<[]> = 'NET_COMM_FORCEROOMCAPTURED_REPLAY';
  static readonly NET_COMM_FORCEENCOURAGE_REQUEST: EventName<[param: { level: number }]> = 'NET_COMM_FORCEENCOURAGE_REQUEST';
  static readonly NET_COMM_FORCEENCOURAGE_REPLAY: EventName<[]> = 'NET_COMM_FORCEENCOURAGE_REPLAY';
  static readonly NET_COMM_FORCE_RESULT_REQUEST: EventName<[]> = 'NET_COMM_FORCE_RESULT_REQUEST';
  static readonly NET_COMM_FORCE_RESULT_REPLAY: EventName<[]> = 'NET_COMM_FORCE_RESULT_REPLAY';
  static readonly NET_COMM_ALLIANCE_WAR_INVITE_REQUEST: EventName<[]> = 'NET_COMM_ALLIANCE_WAR_INVITE_REQUEST';
  static readonly NET_COMM_ALLIANCE_WAR_INVITE_REPLAY: EventName<[]> = 'NET_COMM_ALLIANCE_WAR_INVITE_REPLAY';
  static readonly NET_COMM_FORCER_NPC_REQUEST: EventName<[]> = 'NET_COMM_FORCER_NPC_REQUEST';
  static readonly NET_COMM_FORCER_NPC_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCER_NPC'>]> = 'NET_COMM_FORCER_NPC_REPLAY';
  static readonly NET_COMM_FORCE_OTHER_LEAVE_REQUEST: EventName<[]> = 'NET_COMM_FORCE_OTHER_LEAVE_REQUEST';
  static readonly NET_COMM_FORCE_OTHER_LEAVE_REPLAY: EventName<[reply: Reply<'NET_COMM_FORCE_OTHER_LEAVE'>]> = 'NET_COMM_FORCE_OTHER_LEAVE_REPLAY';
}
