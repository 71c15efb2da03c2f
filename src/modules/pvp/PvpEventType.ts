import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import type { PvpLobbyVo } from './PvpLobbyVo';
import pvp from './pvp.messages';

/** The arena of two teams. */
export class PvpEventType extends noticesOf(pvp) {
  static readonly OPEN_PVP = 'open_pvp';
  static readonly NET_COMM_PVPLOBBYINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPLOBBYINFO'>]> = 'NET_COMM_PVPLOBBYINFO_REPLAY';
  static readonly NET_COMM_PVPROOMINFO_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMINFO'>]> = 'NET_COMM_PVPROOMINFO_REPLAY';
  /** These three come with the room in which the player is now. */
  static readonly NET_COMM_PVPROOMJOIN_REPLAY: EventName<[room: PvpLobbyVo]> = 'NET_COMM_PVPROOMJOIN_REPLAY';
  static readonly NET_COMM_PVPROOMCREAT_REPLAY: EventName<[room: PvpLobbyVo]> = 'NET_COMM_PVPROOMCREAT_REPLAY';
  static readonly NET_COMM_PVPROOMCREATFAST_REPLAY: EventName<[room: PvpLobbyVo]> = 'NET_COMM_PVPROOMCREATFAST_REPLAY';
  static readonly NET_COMM_PVPROOMLEAVE_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMLEAVE'>]> = 'NET_COMM_PVPROOMLEAVE_REPLAY';
  static readonly NET_COMM_PVPROOMKICKOFF_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMKICKOFF'>]> = 'NET_COMM_PVPROOMKICKOFF_REPLAY';
  static readonly NET_COMM_PVPROOMDESTROY_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMDESTROY'>]> = 'NET_COMM_PVPROOMDESTROY_REPLAY';
  static readonly NET_COMM_PVPROOMBEGIN_REPLAY: EventName<[reply: Reply<'NET_COMM_PVPROOMBEGIN'>]> = 'NET_COMM_PVPROOMBEGIN_REPLAY';
}
