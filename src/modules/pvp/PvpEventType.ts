import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';
import type { PvpLobbyVo } from './PvpLobbyVo';

/** The arena of two teams. */
export class PvpEventType {
  static readonly OPEN_PVP = 'open_pvp';
  static readonly NET_COMM_PVPLOBBYINFO_REQUEST = request('NET_COMM_PVPLOBBYINFO');
  static readonly NET_COMM_PVPLOBBYINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPLOBBYINFO'>]> = 'NET_COMM_PVPLOBBYINFO_REPLAY';
  static readonly NET_COMM_PVPROOMINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMINFO'>]> = 'NET_COMM_PVPROOMINFO_REPLAY';
  /** These three come with the room in which the player is now. */
  static readonly NET_COMM_PVPROOMJOIN_REQUEST = request('NET_COMM_PVPROOMJOIN');
  static readonly NET_COMM_PVPROOMJOIN_REPLAY: EventName<[room: PvpLobbyVo]> = 'NET_COMM_PVPROOMJOIN_REPLAY';
  static readonly NET_COMM_PVPROOMCREAT_REQUEST = request('NET_COMM_PVPROOMCREAT');
  static readonly NET_COMM_PVPROOMCREAT_REPLAY: EventName<[room: PvpLobbyVo]> = 'NET_COMM_PVPROOMCREAT_REPLAY';
  static readonly NET_COMM_PVPROOMCREATFAST_REQUEST = request('NET_COMM_PVPROOMCREATFAST');
  static readonly NET_COMM_PVPROOMCREATFAST_REPLAY: EventName<[room: PvpLobbyVo]> = 'NET_COMM_PVPROOMCREATFAST_REPLAY';
  static readonly NET_COMM_PVPROOMLEAVE_REQUEST = request('NET_COMM_PVPROOMLEAVE');
  static readonly NET_COMM_PVPROOMLEAVE_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMLEAVE'>]> = 'NET_COMM_PVPROOMLEAVE_REPLAY';
  static readonly NET_COMM_PVPROOMKICKOFF_REQUEST = request('NET_COMM_PVPROOMKICKOFF');
  static readonly NET_COMM_PVPROOMKICKOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMKICKOFF'>]> = 'NET_COMM_PVPROOMKICKOFF_REPLAY';
  static readonly NET_COMM_PVPROOMDESTROY_REQUEST = request('NET_COMM_PVPROOMDESTROY');
  static readonly NET_COMM_PVPROOMDESTROY_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMDESTROY'>]> = 'NET_COMM_PVPROOMDESTROY_REPLAY';
  static readonly NET_COMM_PVPROOMBEGIN_REQUEST = request('NET_COMM_PVPROOMBEGIN');
  static readonly NET_COMM_PVPROOMBEGIN_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMBEGIN'>]> = 'NET_COMM_PVPROOMBEGIN_REPLAY';
}
