import type { EventName } from '../../core/GEventDispatcher';
import { noticesOf, type Reply } from '../../net/messages';
import union from './union.messages';

/** The alliance whose relation is to change, and where it was touched. */
export interface RelationChoice {
  stageY: number;
  unionId: number;
  unionName: string;
  oldRelation: number;
}

/** The alliance. The refresh events of the lists carry the reply. */
export class UnionEventType extends noticesOf(union) {
  static readonly OPEN_UNION = 'open_union';
  /** The player's alliance, rank or membership changed. */
  static readonly REFRESH_UNION_VIEW: EventName<[]> = 'refresh_union_view';
  static readonly REFRESH_MAIN_UNION_INFO: EventName<[reply: Reply<'NET_COMM_UNIONINFO'>]> = 'refresh_main_union_info';
  static readonly REFRESH_MAIN_UNION_DIPLOMACY: EventName<[reply: Reply<'NET_COMM_UNIONDIPLOMACY'>]> = 'refresh_main_union_diplomacy';
  static readonly REFRESH_MAIN_UNION_APPLY: EventName<[reply: Reply<'NET_COMM_UNIONAPPLYINFO'>]> = 'refresh_main_union_apply';
  static readonly REFRESH_MAIN_UNION_RECEIVED: EventName<[reply: Reply<'NET_COMM_UNIONINVITERECEIVED'>]> = 'refresh_main_union_recevied';
  static readonly REFRESH_UNION_SCIENCE_DONATE_LIST: EventName<[reply: Reply<'NET_COMM_UNIONSCIENCEDONATELIST'>]> =
    'refresh_union_science_donate_list';
  static readonly REFRESH_UNION_SCIENCE_DETAIL: EventName<[reply: Reply<'NET_COMM_UNIONSCIENCEUPGRADE'> | Reply<'NET_COMM_UNIONSCIENCEUPCOMPLETE'>]> =
    'refresh_union_science_detail';
  static readonly REFRESH_UNION_EVENT_LIST: EventName<[reply: Reply<'NET_COMM_UNIONEVENTLIST'>]> = 'refresh_union_event_list';
  static readonly REFRESH_UNION_REPORT_LIST: EventName<[reply: Reply<'NET_COMM_UNIONREPORTLIST'>]> = 'refresh_union_report_list';
  static readonly REFRESH_UNION_MEMBER_LIST: EventName<[reply: Reply<'NET_COMM_UNIONMEMBERLIST'>]> = 'refresh_union_member_list';
  static readonly REFRESH_UNION_DIPLOMACY_LIST: EventName<[reply: Reply<'NET_COMM_UNIONDIPLOMACYLIST'>]> = 'refresh_union_diplomacy_list';
  static readonly REFRESH_UNION_OTHER_DIPLOMACY_LIST: EventName<[reply: Reply<'NET_COMM_UNIONOTHERDIPLOMACYLIST'>]> =
    'refresh_union_other_diplomacy_list';
  static readonly REFRESH_UNION_APPLIED_LIST: EventName<[reply: Reply<'NET_COMM_UNIONAPPLIEDPAGE'>]> = 'refresh_union_applied_list';
  static readonly REFRESH_UNION_INVITE_LIST: EventName<[reply: Reply<'NET_COMM_UNIONINVITELIST'>]> = 'refresh_union_invite_list';
  static readonly REFRESH_UNION_INVITE_ADD: EventName<[reply: Reply<'NET_COMM_UNIONINVITESEND'>]> = 'refresh_union_invite_add';
  /** Shares its name, and so its listeners, with the event of the leaderboards. */
  static readonly REFRESH_UNION_LIST: EventName<[
    reply: Reply<'NET_COMM_UNIONRANKINGLIST'> | Reply<'NET_COMM_UNIONRANKINGUSERPAGE'> | Reply<'NET_COMM_UNIONRANKINGQUERYBYNAME'>
  ]> = 'refresh_union_list';
  static readonly REFRESH_UNION_DETAIL: EventName<[reply: Reply<'NET_COMM_UNIONLISTDETAIL'>]> = 'refresh_union_detail';
  static readonly SHOW_UNION_BUTTON_MANAGER: EventName<[param: RelationChoice]> =
    'show_union_button_manager';
  static readonly CLOSE_UNION_BUTTON_MANAGER: EventName<[]> = 'close_union_button_manager';
  static readonly BUTTON_UNION_DIPLOMACY_ADD: EventName<[param: RelationChoice & { relation: number }]> = 'button_union_diplomacy_add';
  static readonly UPDATE_UNION_FLAG_COLOR: EventName<[param: { index: number; color: number }]> = 'update_union_flag_color';
  static readonly NET_COMM_UNIONGARRISONINFO_REPLAY: EventName<[garrisons: Reply<'NET_COMM_UNIONGARRISONINFO'>['arr']]> =
    'NET_COMM_UNIONGARRISONINFO_REPLAY';
  static readonly NET_COMM_GARRISONGETSETTING_REPLAY: EventName<[settings: [permit: number, defence: number]]> = 'NET_COMM_GARRISONGETSETTING_REPLAY';
  static readonly NET_COMM_UNIONREPORTDETAIL_REPLAY: EventName<[reply: Reply<'NET_COMM_UNIONREPORTDETAIL'>]> = 'NET_COMM_UNIONREPORTDETAIL_REPLAY';
}
