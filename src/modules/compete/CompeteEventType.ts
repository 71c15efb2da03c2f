import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import compete from './compete.messages';

/** The army arena. */
export class CompeteEventType extends noticesOf(compete) {
  static readonly OPEN_COMPETE = 'open_compete';
  static readonly NET_COMM_COMPETE_JOIN_REPLAY: EventName<[result: number, entrants: Reply<'NET_COMM_COMPETE_JOIN'>['arrCompete'], gens: number[]]> =
    'NET_COMM_COMPETE_JOIN_REPLAY';
  static readonly NET_COMM_COMPETE_OTHER_NEW_REPLAY: EventName<[reply: Reply<'NET_COMM_COMPETE_OTHER_NEW'>]> = 'NET_COMM_COMPETE_OTHER_NEW_REPLAY';
  static readonly NET_COMM_COMPETE_OTHER_LEAVE_REPLAY: EventName<[strName: string]> = 'NET_COMM_COMPETE_OTHER_LEAVE_REPLAY';
  static readonly NET_COMM_COMPETE_TEAM_REPLAY: EventName<[entrants: string[]]> = 'NET_COMM_COMPETE_TEAM_REPLAY';
  static readonly NET_COMM_COMPETE_SETOVER_REPLAY: EventName<[winners: Reply<'NET_COMM_COMPETE_SETOVER'>['info']]> =
    'NET_COMM_COMPETE_SETOVER_REPLAY';
  static readonly NET_COMM_COMPETE_RANKING_REPLAY: EventName<[ranking: Reply<'NET_COMM_COMPETE_RANKING'>['arr']]> = 'NET_COMM_COMPETE_RANKING_REPLAY';
  static readonly NET_COMM_COMPETE_NOTOPEN_REPLAY: EventName<[]> = 'NET_COMM_COMPETE_NOTOPEN_REPLAY';
  static readonly NET_COMM_COMPETE_SEE_REPLAY: EventName<[entrants: Reply<'NET_COMM_COMPETE_SEE'>['arrCompete']]> = 'NET_COMM_COMPETE_SEE_REPLAY';
  static readonly NET_COMM_COMPETE_LEAVE_REPLAY: EventName<[]> = 'NET_COMM_COMPETE_LEAVE_REPLAY';
  static readonly NET_COMM_COMPETE_SUPPLY_REPLAY: EventName<[reply: Reply<'NET_COMM_COMPETE_SUPPLY'>]> = 'NET_COMM_COMPETE_SUPPLY_REPLAY';
  static readonly NET_COMM_COMPETE_OWNERSUPPLY_REPLAY: EventName<[arms: number]> = 'NET_COMM_COMPETE_OWNERSUPPLY_REPLAY';
}
