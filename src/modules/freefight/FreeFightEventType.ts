import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** The tournament of spirit beasts, and the soul pets that it feeds. */
export class FreeFightEventType {
  static readonly OPEN_FREEFIGHT = 'open_freefight';
  /** The title board takes the place of the field, or the field comes back. */
  static readonly SWITCH_RANK: EventName<[]> = 'SWITCH_RANK';
  static readonly NET_COMM_FREEFIGHT_JOIN_REQUEST = request('NET_COMM_FREEFIGHT_JOIN');
  static readonly NET_COMM_FREEFIGHT_JOIN_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_JOIN'>]> = 'NET_COMM_FREEFIGHT_JOIN_REPLAY';
  static readonly NET_COMM_FREEFIGHT_LEAVE_REQUEST = request('NET_COMM_FREEFIGHT_LEAVE');
  static readonly NET_COMM_FREEFIGHT_INFO_REQUEST = request('NET_COMM_FREEFIGHT_INFO');
  static readonly NET_COMM_FREEFIGHT_INFO_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_INFO'>]> = 'NET_COMM_FREEFIGHT_INFO_REPLAY';
  static readonly NET_COMM_FREEFIGHT_OTHER_JOIN_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_OTHER_JOIN'>]> = 'NET_COMM_FREEFIGHT_OTHER_JOIN_REPLAY';
  static readonly NET_COMM_FREEFIGHT_OTHER_LEAVE_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_OTHER_LEAVE'>]> = 'NET_COMM_FREEFIGHT_OTHER_LEAVE_REPLAY';
  static readonly NET_COMM_FREEFIGHT_ATTACK_REQUEST = request('NET_COMM_FREEFIGHT_ATTACK');
  static readonly NET_COMM_FREEFIGHT_ATTACK_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_ATTACK'>]> = 'NET_COMM_FREEFIGHT_ATTACK_REPLAY';
  static readonly NET_COMM_FREEFIGHT_RESULT_REPLAY: EventName<[reply: Reply<'NET_COMM_FREEFIGHT_RESULT'>]> = 'NET_COMM_FREEFIGHT_RESULT_REPLAY';
  static readonly NET_COMM_FREEFIGHT_INVITE_SYS_REQUEST = request('NET_COMM_FREEFIGHT_INVITE_SYS');
  static readonly NET_COMM_FREEFIGHT_CHANGESIDE_REQUEST = request('NET_COMM_FREEFIGHT_CHANGESIDE');
  /** Somebody fights for the other side now, the player himself or another. */
  static readonly NET_COMM_OTHER_CHANGESIDE_REPLAY: EventName<[param: { strName: string }]> = 'NET_COMM_OTHER_CHANGESIDE_REPLAY';
  static readonly NET_COMM_TOURNAMENT_OWNERSUPPLY_REQUEST = request('NET_COMM_TOURNAMENT_OWNERSUPPLY');
  /** Somebody's army has got soldiers, the player's own or another. */
  static readonly NET_COMM_TOURNAMENT_OTHERSUPPLY_REPLAY: EventName<[reply: Reply<'NET_COMM_TOURNAMENT_OTHERSUPPLY'>]> = 'NET_COMM_TOURNAMENT_OTHERSUPPLY_REPLAY';
  static readonly NET_COMM_TOURNAMENT_RANKING_REPLAY: EventName<[]> = 'NET_COMM_TOURNAMENT_RANKING_REPLAY';
  static readonly NET_COMM_TOURNAMENT_RANK_REQUEST = request('NET_COMM_TOURNAMENT_RANK');
  /** The title board has changed. */
  static readonly NET_COMM_TOURNAMENT_RANK_REPLAY: EventName<[]> = 'NET_COMM_TOURNAMENT_RANK_REPLAY';
  static readonly NET_COMM_TOURNAMENT_RANK_PIC_REQUEST = request('NET_COMM_TOURNAMENT_RANK_PIC');
  static readonly NET_COMM_TOURNAMENT_RANK_AWARD_REQUEST = request('NET_COMM_TOURNAMENT_RANK_AWARD');
  static readonly NET_COMM_USER_PET_SKILL_ACTIVE_REQUEST = request('NET_COMM_USER_PET_SKILL_ACTIVE');
  static readonly NET_COMM_USER_PET_SKILL_ACTIVE_REPLAY: EventName<[]> = 'NET_COMM_USER_PET_SKILL_ACTIVE_REPLAY';
  static readonly NET_COMM_USER_PET_SKILL_UPGRADE_REQUEST = request('NET_COMM_USER_PET_SKILL_UPGRADE');
  static readonly NET_COMM_USER_PET_SKILL_UPGRADE_REPLAY: EventName<[]> = 'NET_COMM_USER_PET_SKILL_UPGRADE_REPLAY';
}
