import type { EventName } from '../../core/GEventDispatcher';
import { request, type Reply } from '../../net/messages';

/** The alliance. The refresh events of the lists carry the reply. */
export class UnionEventType {
  static readonly OPEN_UNION = 'open_union';
  /** The player's alliance, rank or membership changed. */
  static readonly REFRESH_UNION_VIEW: EventName<[]> = 'refresh_union_view';
  static readonly REFRESH_MAIN_UNION_INFO: EventName<[reply: Reply<'NET_COMM_UNIONINFO'>]> = 'refresh_main_union_info';
  static readonly REFRESH_MAIN_UNION_DIPLOMACY: EventName<[reply: Reply<'NET_COMM_UNIONDIPLOMACY'>]> = 'refresh_main_union_diplomacy';
  static readonly REFRESH_MAIN_UNION_APPLY: EventName<[reply: Reply<'NET_COMM_UNIONAPPLYINFO'>]> = 'refresh_main_union_apply';
  static readonly REFRESH_MAIN_UNION_RECEIVED: EventName<[reply: Reply<'NET_COMM_UNIONINVITERECEIVED'>]> = 'refresh_main_union_recevied';
  static readonly REFRESH_UNION_SCIENCE_LIST: EventName = 'refresh_union_science_list';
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
  static readonly SHOW_UNION_BUTTON_MANAGER: EventName<[param: { stageY: number; unionId: number; unionName: string; oldRelation: number }]> =
    'show_union_button_manager';
  static readonly CLOSE_UNION_BUTTON_MANAGER: EventName<[]> = 'close_union_button_manager';
  static readonly BUTTON_UNION_DIPLOMACY_ADD: EventName = 'button_union_diplomacy_add';
  static readonly UPDATE_UNION_FLAG_COLOR: EventName<[param: { index: number; color: number }]> = 'update_union_flag_color';
  static readonly NET_COMM_UNIONGARRISONINFO_REQUEST = request('NET_COMM_UNIONGARRISONINFO');
  static readonly NET_COMM_UNIONGARRISONINFO_REPLAY: EventName<[garrisons: Reply<'NET_COMM_UNIONGARRISONINFO'>['arr']]> =
    'NET_COMM_UNIONGARRISONINFO_REPLAY';
  static readonly NET_COMM_GARRISONREPATRIATE_REQUEST = request('NET_COMM_GARRISONREPATRIATE');
  static readonly NET_COMM_GARRISONREPATRIATE_REPLAY: EventName<[]> = 'NET_COMM_GARRISONREPATRIATE_REPLAY';
  static readonly NET_COMM_GARRISONSETPERMIT_REQUEST = request('NET_COMM_GARRISONSETPERMIT');
  static readonly NET_COMM_GARRISONSETPERMIT_REPLAY: EventName<[]> = 'NET_COMM_GARRISONSETPERMIT_REPLAY';
  static readonly NET_COMM_GARRISONSETDEFENCE_REQUEST = request('NET_COMM_GARRISONSETDEFENCE');
  static readonly NET_COMM_GARRISONSETDEFENCE_REPLAY: EventName<[]> = 'NET_COMM_GARRISONSETDEFENCE_REPLAY';
  static readonly NET_COMM_GARRISONGETSETTING_REQUEST = request('NET_COMM_GARRISONGETSETTING');
  static readonly NET_COMM_GARRISONGETSETTING_REPLAY: EventName<[settings: [permit: number, defence: number]]> = 'NET_COMM_GARRISONGETSETTING_REPLAY';
  static readonly NET_COMM_UNIONCREATNEW_REQUEST: EventName<[param: { name: string }]> = 'NET_COMM_UNIONCREATNEW_REQUEST';
  static readonly NET_COMM_UNIONCREATNEW_REPLAY: EventName<[]> = 'NET_COMM_UNIONCREATNEW_REPLAY';
  static readonly NET_COMM_UNIONINFO_REQUEST: EventName<[]> = 'NET_COMM_UNIONINFO_REQUEST';
  static readonly NET_COMM_UNIONINFO_REPLAY: EventName<[]> = 'NET_COMM_UNIONINFO_REPLAY';
  static readonly NET_COMM_UNIONDIPLOMACY_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_UNIONDIPLOMACY_REQUEST';
  static readonly NET_COMM_UNIONDIPLOMACY_REPLAY: EventName<[]> = 'NET_COMM_UNIONDIPLOMACY_REPLAY';
  static readonly NET_COMM_UNIONMEMBERLIST_REQUEST: EventName<[]> = 'NET_COMM_UNIONMEMBERLIST_REQUEST';
  static readonly NET_COMM_UNIONMEMBERLIST_REPLAY: EventName<[]> = 'NET_COMM_UNIONMEMBERLIST_REPLAY';
  static readonly NET_COMM_UNIONEVENTLIST_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_UNIONEVENTLIST_REQUEST';
  static readonly NET_COMM_UNIONEVENTLIST_REPLAY: EventName<[]> = 'NET_COMM_UNIONEVENTLIST_REPLAY';
  static readonly NET_COMM_UNIONREPORTLIST_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_UNIONREPORTLIST_REQUEST';
  static readonly NET_COMM_UNIONREPORTLIST_REPLAY: EventName<[]> = 'NET_COMM_UNIONREPORTLIST_REPLAY';
  static readonly NET_COMM_UNIONRANKINGLIST_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_UNIONRANKINGLIST_REQUEST';
  static readonly NET_COMM_UNIONRANKINGLIST_REPLAY: EventName<[]> = 'NET_COMM_UNIONRANKINGLIST_REPLAY';
  static readonly NET_COMM_UNIONRANKINGUSERPAGE_REQUEST: EventName<[]> = 'NET_COMM_UNIONRANKINGUSERPAGE_REQUEST';
  static readonly NET_COMM_UNIONRANKINGUSERPAGE_REPLAY: EventName<[]> = 'NET_COMM_UNIONRANKINGUSERPAGE_REPLAY';
  static readonly NET_COMM_UNIONRANKINGQUERYBYNAME_REQUEST: EventName<[param: { name: string; page: number }]> =
    'NET_COMM_UNIONRANKINGQUERYBYNAME_REQUEST';
  static readonly NET_COMM_UNIONRANKINGQUERYBYNAME_REPLAY: EventName<[]> = 'NET_COMM_UNIONRANKINGQUERYBYNAME_REPLAY';
  static readonly NET_COMM_UNIONREPORTDETAIL_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_UNIONREPORTDETAIL_REQUEST';
  static readonly NET_COMM_UNIONREPORTDETAIL_REPLAY: EventName<[]> = 'NET_COMM_UNIONREPORTDETAIL_REPLAY';
  static readonly NET_COMM_UNIONINVITESEND_REQUEST: EventName<[param: { name: string }]> = 'NET_COMM_UNIONINVITESEND_REQUEST';
  static readonly NET_COMM_UNIONINVITESEND_REPLAY: EventName<[]> = 'NET_COMM_UNIONINVITESEND_REPLAY';
  static readonly NET_COMM_UNIONINVITECANCEL_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_UNIONINVITECANCEL_REQUEST';
  static readonly NET_COMM_UNIONINVITECANCEL_REPLAY: EventName<[]> = 'NET_COMM_UNIONINVITECANCEL_REPLAY';
  static readonly NET_COMM_UNIONINVITELIST_REQUEST: EventName<[]> = 'NET_COMM_UNIONINVITELIST_REQUEST';
  static readonly NET_COMM_UNIONINVITELIST_REPLAY: EventName<[]> = 'NET_COMM_UNIONINVITELIST_REPLAY';
  static readonly NET_COMM_UNIONINVITERECEIVED_REQUEST: EventName<[]> = 'NET_COMM_UNIONINVITERECEIVED_REQUEST';
  static readonly NET_COMM_UNIONINVITERECEIVED_REPLAY: EventName<[]> = 'NET_COMM_UNIONINVITERECEIVED_REPLAY';
  static readonly NET_COMM_UNIONRANKINGJOINAPPLY_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_UNIONRANKINGJOINAPPLY_REQUEST';
  static readonly NET_COMM_UNIONRANKINGJOINAPPLY_REPLAY: EventName<[]> = 'NET_COMM_UNIONRANKINGJOINAPPLY_REPLAY';
  static readonly NET_COMM_UNIONAPPLYCANCEL_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_UNIONAPPLYCANCEL_REQUEST';
  static readonly NET_COMM_UNIONAPPLYCANCEL_REPLAY: EventName<[]> = 'NET_COMM_UNIONAPPLYCANCEL_REPLAY';
  static readonly NET_COMM_UNIONAPPLYINFO_REQUEST: EventName<[]> = 'NET_COMM_UNIONAPPLYINFO_REQUEST';
  static readonly NET_COMM_UNIONAPPLYINFO_REPLAY: EventName<[]> = 'NET_COMM_UNIONAPPLYINFO_REPLAY';
  static readonly NET_COMM_UNIONAUTHORITYDISMISS_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_UNIONAUTHORITYDISMISS_REQUEST';
  static readonly NET_COMM_UNIONAUTHORITYDISMISS_REPLAY: EventName<[]> = 'NET_COMM_UNIONAUTHORITYDISMISS_REPLAY';
  static readonly NET_COMM_UNIONINTROCHANGE_REQUEST: EventName<[param: {
    name: string; intro: string; bulletin: string; color: number; isApplyPass: number;
  }]> = 'NET_COMM_UNIONINTROCHANGE_REQUEST';
  static readonly NET_COMM_UNIONINTROCHANGE_REPLAY: EventName<[]> = 'NET_COMM_UNIONINTROCHANGE_REPLAY';
  static readonly NET_COMM_UNIONDIPLOMACYADD_REQUEST: EventName<[param: { id: number; type: number }]> = 'NET_COMM_UNIONDIPLOMACYADD_REQUEST';
  static readonly NET_COMM_UNIONDIPLOMACYADD_REPLAY: EventName<[]> = 'NET_COMM_UNIONDIPLOMACYADD_REPLAY';
  static readonly NET_COMM_UNIONDIPLOMACYDELETE_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_UNIONDIPLOMACYDELETE_REQUEST';
  static readonly NET_COMM_UNIONDIPLOMACYDELETE_REPLAY: EventName<[]> = 'NET_COMM_UNIONDIPLOMACYDELETE_REPLAY';
  static readonly NET_COMM_UNIONLETTERSEND_REQUEST: EventName<[param: { recvname?: string; title: string; content: string }]> =
    'NET_COMM_UNIONLETTERSEND_REQUEST';
  static readonly NET_COMM_UNIONLETTERSEND_REPLAY: EventName<[]> = 'NET_COMM_UNIONLETTERSEND_REPLAY';
  static readonly NET_COMM_UNIONLEADERCHANGE_REQUEST: EventName<[param: { name: string }]> = 'NET_COMM_UNIONLEADERCHANGE_REQUEST';
  static readonly NET_COMM_UNIONLEADERCHANGE_REPLAY: EventName<[]> = 'NET_COMM_UNIONLEADERCHANGE_REPLAY';
  static readonly NET_COMM_UNIONEXIT_REQUEST: EventName<[param: { password: string }]> = 'NET_COMM_UNIONEXIT_REQUEST';
  static readonly NET_COMM_UNIONEXIT_REPLAY: EventName<[]> = 'NET_COMM_UNIONEXIT_REPLAY';
  static readonly NET_COMM_UNIONDISBAND_REQUEST: EventName<[param: { password: string }]> = 'NET_COMM_UNIONDISBAND_REQUEST';
  static readonly NET_COMM_UNIONDISBAND_REPLAY: EventName<[]> = 'NET_COMM_UNIONDISBAND_REPLAY';
  static readonly NET_COMM_UNIONAUTHORITYCHANGE_REQUEST: EventName<[param: { id: number; right: number }]> = 'NET_COMM_UNIONAUTHORITYCHANGE_REQUEST';
  static readonly NET_COMM_UNIONAUTHORITYCHANGE_REPLAY: EventName<[]> = 'NET_COMM_UNIONAUTHORITYCHANGE_REPLAY';
  static readonly NET_COMM_UNIONSCIENCETODONATE_REQUEST: EventName<[param: { type: number; num: number }]> = 'NET_COMM_UNIONSCIENCETODONATE_REQUEST';
  static readonly NET_COMM_UNIONSCIENCETODONATE_REPLAY: EventName<[]> = 'NET_COMM_UNIONSCIENCETODONATE_REPLAY';
  static readonly NET_COMM_UNIONSCIENCEDONATELIST_REQUEST: EventName<[param: { type: number }]> = 'NET_COMM_UNIONSCIENCEDONATELIST_REQUEST';
  static readonly NET_COMM_UNIONSCIENCEDONATELIST_REPLAY: EventName<[]> = 'NET_COMM_UNIONSCIENCEDONATELIST_REPLAY';
  static readonly NET_COMM_UNIONSCIENCEUPGRADE_REQUEST: EventName<[]> = 'NET_COMM_UNIONSCIENCEUPGRADE_REQUEST';
  static readonly NET_COMM_UNIONSCIENCEUPGRADE_REPLAY: EventName<[]> = 'NET_COMM_UNIONSCIENCEUPGRADE_REPLAY';
  static readonly NET_COMM_UNIONSCIENCEUPCOMPLETE_REQUEST: EventName<[]> = 'NET_COMM_UNIONSCIENCEUPCOMPLETE_REQUEST';
  static readonly NET_COMM_UNIONSCIENCEUPCOMPLETE_REPLAY: EventName<[]> = 'NET_COMM_UNIONSCIENCEUPCOMPLETE_REPLAY';
  static readonly NET_COMM_UNIONLISTDETAIL_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_UNIONLISTDETAIL_REQUEST';
  static readonly NET_COMM_UNIONLISTDETAIL_REPLAY: EventName<[]> = 'NET_COMM_UNIONLISTDETAIL_REPLAY';
  static readonly NET_COMM_UNIONINVITEACCEPT_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_UNIONINVITEACCEPT_REQUEST';
  static readonly NET_COMM_UNIONINVITEACCEPT_REPLAY: EventName<[]> = 'NET_COMM_UNIONINVITEACCEPT_REPLAY';
  static readonly NET_COMM_UNIONAPPLIEDPAGE_REQUEST: EventName<[param: { page: number }]> = 'NET_COMM_UNIONAPPLIEDPAGE_REQUEST';
  static readonly NET_COMM_UNIONAPPLIEDPAGE_REPLAY: EventName<[]> = 'NET_COMM_UNIONAPPLIEDPAGE_REPLAY';
  static readonly NET_COMM_UNIONAPPLIEDACCEPT_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_UNIONAPPLIEDACCEPT_REQUEST';
  static readonly NET_COMM_UNIONAPPLIEDACCEPT_REPLAY: EventName<[]> = 'NET_COMM_UNIONAPPLIEDACCEPT_REPLAY';
  static readonly NET_COMM_UNIONAPPLIEDREJECT_REQUEST: EventName<[param: { id: number }]> = 'NET_COMM_UNIONAPPLIEDREJECT_REQUEST';
  static readonly NET_COMM_UNIONAPPLIEDREJECT_REPLAY: EventName<[]> = 'NET_COMM_UNIONAPPLIEDREJECT_REPLAY';
  static readonly NET_COMM_UNIONAPPLIEDUSERJOIN_REQUEST: EventName<[]> = 'NET_COMM_UNIONAPPLIEDUSERJOIN_REQUEST';
  static readonly NET_COMM_UNIONAPPLIEDUSERJOIN_REPLAY: EventName<[]> = 'NET_COMM_UNIONAPPLIEDUSERJOIN_REPLAY';
  static readonly NET_COMM_UNIONDIPLOMACYLIST_REQUEST: EventName<[]> = 'NET_COMM_UNIONDIPLOMACYLIST_REQUEST';
  static readonly NET_COMM_UNIONDIPLOMACYLIST_REPLAY: EventName<[]> = 'NET_COMM_UNIONDIPLOMACYLIST_REPLAY';
  static readonly NET_COMM_UNIONUSERDISMISS_REQUEST: EventName<[]> = 'NET_COMM_UNIONUSERDISMISS_REQUEST';
  static readonly NET_COMM_UNIONUSERDISMISS_REPLAY: EventName<[]> = 'NET_COMM_UNIONUSERDISMISS_REPLAY';
  static readonly NET_COMM_UNIONLVCHANGE_REQUEST: EventName<[]> = 'NET_COMM_UNIONLVCHANGE_REQUEST';
  static readonly NET_COMM_UNIONLVCHANGE_REPLAY: EventName<[]> = 'NET_COMM_UNIONLVCHANGE_REPLAY';
  static readonly NET_COMM_UNIONRESIGN_REQUEST: EventName<[]> = 'NET_COMM_UNIONRESIGN_REQUEST';
  static readonly NET_COMM_UNIONRESIGN_REPLAY: EventName<[]> = 'NET_COMM_UNIONRESIGN_REPLAY';
  static readonly NET_COMM_UNIONSCIENCEINFO_REQUEST: EventName<[]> = 'NET_COMM_UNIONSCIENCEINFO_REQUEST';
  static readonly NET_COMM_UNIONSCIENCEINFO_REPLAY: EventName<[]> = 'NET_COMM_UNIONSCIENCEINFO_REPLAY';
  static readonly NET_COMM_UNIONDIPLOMACYAPPLY_REQUEST: EventName<[param: { id: number; type: number }]> = 'NET_COMM_UNIONDIPLOMACYAPPLY_REQUEST';
  static readonly NET_COMM_UNIONDIPLOMACYAPPLY_REPLAY: EventName<[]> = 'NET_COMM_UNIONDIPLOMACYAPPLY_REPLAY';
  static readonly NET_COMM_UNIONOTHERDIPLOMACYLIST_REQUEST: EventName<[param: { start: number; end: number }]> =
    'NET_COMM_UNIONOTHERDIPLOMACYLIST_REQUEST';
  static readonly NET_COMM_UNIONOTHERDIPLOMACYLIST_REPLAY: EventName<[]> = 'NET_COMM_UNIONOTHERDIPLOMACYLIST_REPLAY';
}
