import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The arena of two teams. */
export class PvpEventType {
  static readonly OPEN_PVP = 'open_pvp';
  static readonly NET_COMM_PVPLOBBYINFO_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_PVPLOBBYINFO_REQUEST';
  static readonly NET_COMM_PVPLOBBYINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPLOBBYINFO'>]> = 'NET_COMM_PVPLOBBYINFO_REPLAY';
  static readonly NET_COMM_PVPROOMINFO_REQUEST: EventName<[]> = 'NET_COMM_PVPROOMINFO_REQUEST';
  static readonly NET_COMM_PVPROOMINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMINFO'>]> = 'NET_COMM_PVPROOMINFO_REPLAY';
  static readonly NET_COMM_PVPROOMJOIN_REQUEST: EventName<[param: { image: number; index: number; team: number; gens: number[]; inspire: number }]> =
    'NET_COMM_PVPROOMJOIN_REQUEST';
  static readonly NET_COMM_PVPROOMJOIN_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMJOIN'>]> = 'NET_COMM_PVPROOMJOIN_REPLAY';
  static readonly NET_COMM_PVPROOMLEAVE_REQUEST: EventName<[]> = 'NET_COMM_PVPROOMLEAVE_REQUEST';
  static readonly NET_COMM_PVPROOMLEAVE_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMLEAVE'>]> = 'NET_COMM_PVPROOMLEAVE_REPLAY';
  static readonly NET_COMM_PVPROOMKICKOFF_REQUEST: EventName<[param: { name: string }]> = 'NET_COMM_PVPROOMKICKOFF_REQUEST';
  static readonly NET_COMM_PVPROOMKICKOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMKICKOFF'>]> = 'NET_COMM_PVPROOMKICKOFF_REPLAY';
  static readonly NET_COMM_PVPROOMSORT_REQUEST: EventName<[]> = 'NET_COMM_PVPROOMSORT_REQUEST';
  static readonly NET_COMM_PVPROOMSORT_REPLAY: EventName<[]> = 'NET_COMM_PVPROOMSORT_REPLAY';
  static readonly NET_COMM_PVPROOMCREAT_REQUEST: EventName<[param: { image: number; count: number }]> = 'NET_COMM_PVPROOMCREAT_REQUEST';
  static readonly NET_COMM_PVPROOMCREAT_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMCREAT'>]> = 'NET_COMM_PVPROOMCREAT_REPLAY';
  static readonly NET_COMM_PVPROOMDESTROY_REQUEST: EventName<[]> = 'NET_COMM_PVPROOMDESTROY_REQUEST';
  static readonly NET_COMM_PVPROOMDESTROY_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMDESTROY'>]> = 'NET_COMM_PVPROOMDESTROY_REPLAY';
  static readonly NET_COMM_PVPROOMCREATFAST_REQUEST: EventName<[param: { image: number; count: number }]> = 'NET_COMM_PVPROOMCREATFAST_REQUEST';
  static readonly NET_COMM_PVPROOMCREATFAST_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMCREATFAST'>]> = 'NET_COMM_PVPROOMCREATFAST_REPLAY';
  static readonly NET_COMM_PVPROOMBEGIN_REQUEST: EventName<[]> = 'NET_COMM_PVPROOMBEGIN_REQUEST';
  static readonly NET_COMM_PVPROOMBEGIN_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMBEGIN'>]> = 'NET_COMM_PVPROOMBEGIN_REPLAY';
}
