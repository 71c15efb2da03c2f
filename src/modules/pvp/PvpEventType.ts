import type { EventName } from '../../core/GEventDispatcher';

/** The arena of two teams. */
export class PvpEventType {
  static readonly OPEN_PVP = 'open_pvp';
  static readonly NET_COMM_PVPLOBBYINFO_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_PVPLOBBYINFO_REQUEST';
  static readonly NET_COMM_PVPLOBBYINFO_REPLAY: EventName = 'NET_COMM_PVPLOBBYINFO_REPLAY';
  static readonly NET_COMM_PVPROOMINFO_REQUEST: EventName<[]> = 'NET_COMM_PVPROOMINFO_REQUEST';
  static readonly NET_COMM_PVPROOMINFO_REPLAY: EventName = 'NET_COMM_PVPROOMINFO_REPLAY';
  static readonly NET_COMM_PVPROOMJOIN_REQUEST: EventName<[param: { image: number; index: number; team: number; gens: number[]; inspire: number }]> =
    'NET_COMM_PVPROOMJOIN_REQUEST';
  static readonly NET_COMM_PVPROOMJOIN_REPLAY: EventName = 'NET_COMM_PVPROOMJOIN_REPLAY';
  static readonly NET_COMM_PVPROOMLEAVE_REQUEST: EventName<[]> = 'NET_COMM_PVPROOMLEAVE_REQUEST';
  static readonly NET_COMM_PVPROOMLEAVE_REPLAY: EventName = 'NET_COMM_PVPROOMLEAVE_REPLAY';
  static readonly NET_COMM_PVPROOMKICKOFF_REQUEST: EventName<[param: { name: string }]> = 'NET_COMM_PVPROOMKICKOFF_REQUEST';
  static readonly NET_COMM_PVPROOMKICKOFF_REPLAY: EventName = 'NET_COMM_PVPROOMKICKOFF_REPLAY';
  static readonly NET_COMM_PVPROOMSORT_REQUEST: EventName = 'NET_COMM_PVPROOMSORT_REQUEST';
  static readonly NET_COMM_PVPROOMSORT_REPLAY: EventName<[]> = 'NET_COMM_PVPROOMSORT_REPLAY';
  static readonly NET_COMM_PVPROOMCREAT_REQUEST: EventName<[param: { image: number; count: number }]> = 'NET_COMM_PVPROOMCREAT_REQUEST';
  static readonly NET_COMM_PVPROOMCREAT_REPLAY: EventName = 'NET_COMM_PVPROOMCREAT_REPLAY';
  static readonly NET_COMM_PVPROOMDESTROY_REQUEST: EventName<[]> = 'NET_COMM_PVPROOMDESTROY_REQUEST';
  static readonly NET_COMM_PVPROOMDESTROY_REPLAY: EventName = 'NET_COMM_PVPROOMDESTROY_REPLAY';
  static readonly NET_COMM_PVPROOMCREATFAST_REQUEST: EventName<[param: { image: number; count: number }]> = 'NET_COMM_PVPROOMCREATFAST_REQUEST';
  static readonly NET_COMM_PVPROOMCREATFAST_REPLAY: EventName = 'NET_COMM_PVPROOMCREATFAST_REPLAY';
  static readonly NET_COMM_PVPROOMBEGIN_REQUEST: EventName<[]> = 'NET_COMM_PVPROOMBEGIN_REQUEST';
  static readonly NET_COMM_PVPROOMBEGIN_REPLAY: EventName = 'NET_COMM_PVPROOMBEGIN_REPLAY';
}
