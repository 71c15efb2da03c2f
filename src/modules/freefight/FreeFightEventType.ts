import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import freefight from './freefight.messages';

/** The tournament of spirit beasts, and the soul pets that it feeds. */
export class FreeFightEventType extends noticesOf(freefight) {
  static readonly OPEN_FREEFIGHT = 'open_freefight';
  /** The title board takes the place of the field, or the field comes back. */
  static readonly SWITCH_RANK: EventName<[]> = 'SWITCH_RANK';
  static readonly NET_COMM_FREEFIGHT_JOIN_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_JOIN'>]> = 'NET_COMM_FREEFIGHT_JOIN_REPLAY';
  static readonly NET_COMM_FREEFIGHT_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_INFO'>]> = 'NET_COMM_FREEFIGHT_INFO_REPLAY';
  static readonly NET_COMM_FREEFIGHT_OTHER_JOIN_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_OTHER_JOIN'>]> = 'NET_COMM_FREEFIGHT_OTHER_JOIN_REPLAY';
  static readonly NET_COMM_FREEFIGHT_OTHER_LEAVE_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_OTHER_LEAVE'>]> = 'NET_COMM_FREEFIGHT_OTHER_LEAVE_REPLAY';
  static readonly NET_COMM_FREEFIGHT_ATTACK_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_ATTACK'>]> = 'NET_COMM_FREEFIGHT_ATTACK_REPLAY';
  static readonly NET_COMM_FREEFIGHT_RESULT_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_RESULT'>]> = 'NET_COMM_FREEFIGHT_RESULT_REPLAY';
  /** Somebody fights for the other side now, the player himself or another. */
  static readonly NET_COMM_OTHER_CHANGESIDE_REPLAY: EventName<[param: { strName: string }]> = 'NET_COMM_OTHER_CHANGESIDE_REPLAY';
  /** Somebody's army has got soldiers, the player's own or another. */
  static readonly NET_COMM_TOURNAMENT_OTHERSUPPLY_REPLAY: EventName<[reply: Reply<'NET_COMM_TOURNAMENT_OTHERSUPPLY'>]> = 'NET_COMM_TOURNAMENT_OTHERSUPPLY_REPLAY';
  static readonly NET_COMM_TOURNAMENT_RANKING_REPLAY: EventName<[]> = 'NET_COMM_TOURNAMENT_RANKING_REPLAY';
  /** The title board has changed. */
  static readonly NET_COMM_TOURNAMENT_RANK_REPLAY: EventName<[]> = 'NET_COMM_TOURNAMENT_RANK_REPLAY';
  static readonly NET_COMM_USER_PET_SKILL_ACTIVE_REPLAY: EventName<[]> = 'NET_COMM_USER_PET_SKILL_ACTIVE_REPLAY';
  static readonly NET_COMM_USER_PET_SKILL_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_USER_PET_SKILL_UPGRADE_REPLAY';
}
