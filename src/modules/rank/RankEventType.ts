import type { EventName } from '../../core/GEventDispatcher';
import type { Reply } from '../../net/messages';

/** The leaderboards. The refresh events carry the reply. */
export class RankEventType {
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
  static readonly NET_COMM_RANKINGINFO_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_RANKINGINFO_REQUEST';
  static readonly NET_COMM_RANKINGINFO_REPLAY: EventName<[]> = 'NET_COMM_RANKINGINFO_REPLAY';
  static readonly NET_COMM_RANKINGQUERY_REQUEST: EventName<[param: { name: string; page: number }]> = 'NET_COMM_RANKINGQUERY_REQUEST';
  static readonly NET_COMM_RANKINGQUERY_REPLAY: EventName<[]> = 'NET_COMM_RANKINGQUERY_REPLAY';
  static readonly NET_COMM_RANGINGUSERPAGE_REQUEST: EventName<[]> = 'NET_COMM_RANGINGUSERPAGE_REQUEST';
  static readonly NET_COMM_RANGINGUSERPAGE_REPLAY: EventName<[]> = 'NET_COMM_RANGINGUSERPAGE_REPLAY';
  static readonly NET_COMM_GENERALRANKINGLIST_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_GENERALRANKINGLIST_REQUEST';
  static readonly NET_COMM_GENERALRANKINGLIST_REPLAY: EventName<[]> = 'NET_COMM_GENERALRANKINGLIST_REPLAY';
  static readonly NET_COMM_GENERALRANKINGUSERPAGE_REQUEST: EventName<[]> = 'NET_COMM_GENERALRANKINGUSERPAGE_REQUEST';
  static readonly NET_COMM_GENERALRANKINGUSERPAGE_REPLAY: EventName<[]> = 'NET_COMM_GENERALRANKINGUSERPAGE_REPLAY';
  static readonly NET_COMM_GENERALRANKINGQUERYBYNAME_REQUEST: EventName<[param: { name: string; page: number }]> =
    'NET_COMM_GENERALRANKINGQUERYBYNAME_REQUEST';
  static readonly NET_COMM_GENERALRANKINGQUERYBYNAME_REPLAY: EventName<[]> = 'NET_COMM_GENERALRANKINGQUERYBYNAME_REPLAY';
  static readonly NET_COMM_ARMYRANKINGLIST_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_ARMYRANKINGLIST_REQUEST';
  static readonly NET_COMM_ARMYRANKINGLIST_REPLAY: EventName<[]> = 'NET_COMM_ARMYRANKINGLIST_REPLAY';
  static readonly NET_COMM_ARMYRANKINGUSERPAGE_REQUEST: EventName<[]> = 'NET_COMM_ARMYRANKINGUSERPAGE_REQUEST';
  static readonly NET_COMM_ARMYRANKINGUSERPAGE_REPLAY: EventName<[]> = 'NET_COMM_ARMYRANKINGUSERPAGE_REPLAY';
  static readonly NET_COMM_ARMYRANKINGQUERYBYNAME_REQUEST: EventName<[param: { name: string; page: number }]> =
    'NET_COMM_ARMYRANKINGQUERYBYNAME_REQUEST';
  static readonly NET_COMM_ARMYRANKINGQUERYBYNAME_REPLAY: EventName<[]> = 'NET_COMM_ARMYRANKINGQUERYBYNAME_REPLAY';
  static readonly NET_COMM_NPCRANKINGLIST_REQUEST: EventName<[]> = 'NET_COMM_NPCRANKINGLIST_REQUEST';
  static readonly NET_COMM_NPCRANKINGLIST_REPLAY: EventName<[]> = 'NET_COMM_NPCRANKINGLIST_REPLAY';
  static readonly NET_COMM_HORSERANKINGLIST_REQUEST: EventName<[]> = 'NET_COMM_HORSERANKINGLIST_REQUEST';
  static readonly NET_COMM_HORSERANKINGLIST_REPLAY: EventName<[]> = 'NET_COMM_HORSERANKINGLIST_REPLAY';
  static readonly NET_COMM_FORCERANKINGLIST_REQUEST: EventName<[]> = 'NET_COMM_FORCERANKINGLIST_REQUEST';
  static readonly NET_COMM_FORCERANKINGLIST_REPLAY: EventName<[]> = 'NET_COMM_FORCERANKINGLIST_REPLAY';
  static readonly NET_COMM_FIELD_RANKINGLIST_REQUEST: EventName<[]> = 'NET_COMM_FIELD_RANKINGLIST_REQUEST';
  static readonly NET_COMM_FIELD_RANKINGLIST_REPLAY: EventName<[]> = 'NET_COMM_FIELD_RANKINGLIST_REPLAY';
  static readonly NET_COMM_COMPETE_RANK_REQUEST: EventName<[]> = 'NET_COMM_COMPETE_RANK_REQUEST';
  static readonly NET_COMM_COMPETE_RANK_REPLAY: EventName<[]> = 'NET_COMM_COMPETE_RANK_REPLAY';
}
