import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The stage campaign. */
export class PushmapEventType {
  static readonly OPEN_PUSHMAP = 'open_pushmap';
  static readonly NET_COMM_PUSH_MAP_REQUEST: EventName<[]> = 'NET_COMM_PUSH_MAP_REQUEST';
  static readonly NET_COMM_PUSH_MAP_REPLAY: EventName<[reply: Reply<'NET_COMM_PUSH_MAP'>]> = 'NET_COMM_PUSH_MAP_REPLAY';
  static readonly NET_COMM_PUSHMAP_BEGIN_REQUEST: EventName<[param: { difficul: number; level: number; gens: number[]; inspire: number }]> =
    'NET_COMM_PUSHMAP_BEGIN_REQUEST';
  static readonly NET_COMM_PUSHMAP_BEGIN_REPLAY: EventName<[reply: Reply<'NET_COMM_PUSHMAP_BEGIN'>]> = 'NET_COMM_PUSHMAP_BEGIN_REPLAY';
  static readonly NET_COMM_PUSHMAP_ATTACK_REQUEST: EventName<[param: { enemy: number }]> = 'NET_COMM_PUSHMAP_ATTACK_REQUEST';
  static readonly NET_COMM_PUSHMAP_ATTACK_REPLAY: EventName<[result: number]> = 'NET_COMM_PUSHMAP_ATTACK_REPLAY';
  static readonly NET_COMM_PUSHMAP_SOLDIERCHANGE_REQUEST: EventName<[]> = 'NET_COMM_PUSHMAP_SOLDIERCHANGE_REQUEST';
  static readonly NET_COMM_PUSHMAP_SOLDIERCHANGE_REPLAY: EventName<[reply: Reply<'NET_COMM_PUSHMAP_SOLDIERCHANGE'>]> =
    'NET_COMM_PUSHMAP_SOLDIERCHANGE_REPLAY';
  static readonly NET_COMM_PUSHMAP_LEAVE_REQUEST: EventName<[]> = 'NET_COMM_PUSHMAP_LEAVE_REQUEST';
  static readonly NET_COMM_PUSHMAP_LEAVE_REPLAY: EventName<[]> = 'NET_COMM_PUSHMAP_LEAVE_REPLAY';
  static readonly NET_COMM_PUSHMAP_RESULT_REQUEST: EventName<[]> = 'NET_COMM_PUSHMAP_RESULT_REQUEST';
  static readonly NET_COMM_PUSHMAP_RESULT_REPLAY: EventName<[]> = 'NET_COMM_PUSHMAP_RESULT_REPLAY';
}
