import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import rank from './rank.messages';

/** The leaderboards. The refresh events carry the reply. */
export class RankEventType extends noticesOf(rank) {
  static readonly OPEN_RANK = 'open_rank';
  static readonly REFRESH_USER_LIST: EventName<[reply: Reply<'NET_COMM_RANKINGINFO'>]> = 'refresh_user_list';
  static readonly REFRESH_UNION_LIST: EventName<[reply: { arr: readonly any[]; pageId: number; pageNum: number }]> = 'refresh_union_list';
  static readonly REFRESH_GENERAL_LIST: EventName<[reply: Reply<'NET_COMM_GENERALRANKINGLIST'>]> = 'refresh_general_list';
  static readonly REFRESH_ARM_LIST: EventName<[reply: Reply<'NET_COMM_ARMYRANKINGLIST'>]> = 'refresh_arm_list';
  static readonly REFRESH_STATE_LIST: EventName<[reply: Reply<'NET_COMM_NPCRANKINGLIST'>]> = 'refresh_state_list';
  static readonly REFRESH_HORSE_LIST: EventName<[reply: Reply<'NET_COMM_HORSERANKINGLIST'>]> = 'refresh_horse_list';
  static readonly REFRESH_FORCE_LIST: EventName<[reply: Reply<'NET_COMM_FORCERANKINGLIST'>]> = 'refresh_force_list';
  static readonly REFRESH_FIELD_LIST: EventName<[reply: Reply<'NET_COMM_FIELD_RANKINGLIST'>]> = 'refresh_field_list';
  static readonly REFRESH_COMPETE_LIST: EventName<[reply: Reply<'NET_COMM_COMPETE_RANK'>]> = 'refresh_compete_list';
}
