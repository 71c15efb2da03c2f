import { announce } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { Data_Union } from '../../models/Data_Union';
import { PropDictModel } from '../../models/PropDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { BaseProxy } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { NetCmd } from '../../net/NetCmd';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { FOUNDING_GOLD } from '../../rules/limits';
import { itemName } from '../../rules/names';
import { hint, tell } from '../../ui/alerts/hints';
import { MailDataCache } from '../mail/MailDataCache';
import { UnionDataCache } from './UnionDataCache';
import { UnionEventType as E } from './UnionEventType';
import { UnionUtils } from './UnionUtils';
import { UnionWinType } from './UnionWinType';

/** What is refused and why, by the result; all other results have the text of `other`. */
const refusals = {
  found: { [-3]: 'quenlor_data_109_2', [-12]: 'quenlor_data_109_3', other: 'quenlor_data_109_4' },
  profile: { [-2]: 'quenlor_data_127_2', [-12]: 'quenlor_data_127_3', other: 'quenlor_data_127_4' },
  letter: { other: 'quenlor_data_130' },
  invite: { [-3]: 'quenlor_data_119_2', [-13]: 'quenlor_data_119_3', [-22]: 'quenlor_data_119_4', [-23]: 'quenlor_data_119_5', other: 'quenlor_data_119_6' },
  uninvite: { [-2]: 'quenlor_data_120', [-9]: 'quenlor_data_120_2', other: 'quenlor_data_120_3' },
  accept: { other: 'quenlor_data_145_2' },
  apply: { [-2]: 'quenlor_data_123_2', [-3]: 'quenlor_data_123_3', other: 'quenlor_data_123_4' },
  admit: { [-3]: 'quenlor_data_147_2', [-4]: 'quenlor_data_147_3', [-11]: 'quenlor_data_147_4', other: 'quenlor_data_147_5' },
  reject: { [-11]: 'quenlor_data_147_4', other: 'quenlor_data_148' },
  promote: { [-2]: 'quenlor_data_134_2', other: 'quenlor_data_134_3' },
  dismiss: { [-2]: 'quenlor_data_126_2', [-3]: 'quenlor_data_126_3', [-4]: 'quenlor_data_126_1', other: 'quenlor_data_126_4' },
  handOver: { [-2]: 'quenlor_data_131_2', [-3]: 'quenlor_data_131_3', [-13]: 'quenlor_data_131_4', other: 'quenlor_data_131_5' },
  resign: { [-15]: 'quenlor_data_153_2', other: 'quenlor_data_153_3' },
  leave: { [-3]: 'quenlor_data_132_3', [-17]: 'quenlor_data_132_4', [-27]: 'quenlor_data_132_5', [-100]: 'quenlor_data_LockerPw', other: 'quenlor_data_132_6' },
  disband: { [-100]: 'quenlor_data_LockerPw', other: 'quenlor_data_132_6' },
  relate: { [-2]: 'quenlor_data_128', [-4]: 'quenlor_data_128_3', [-5]: 'quenlor_data_128_6', [-20]: 'quenlor_data_128_4', other: 'quenlor_data_128_5' },
  unrelate: { [-2]: 'quenlor_data_129', [-5]: 'quenlor_data_128_6', other: 'quenlor_data_129_2' },
  donate: { [-2]: 'quenlor_data_139', [-3]: 'quenlor_data_139_2', [-4]: 'quenlor_data_139_5', [-5]: 'quenlor_data_139_1', other: 'quenlor_data_139_3' },
} satisfies Record<string, { [result: number]: string; other: string }>;

function refuse(deed: keyof typeof refusals, result: number): void {
  const texts: { [result: number]: string; other: string } = refusals[deed];
  hint(texts[result] ?? texts.other);
}

/** Keeps what the player is in his alliance, and what it can do. Lists go on to their windows as they come. */
export class UnionProxy extends BaseProxy {
  constructor() {
    super();
    this.hand(E.REFRESH_MAIN_UNION_DIPLOMACY, NetCmd.NET_COMM_UNIONDIPLOMACY);
    this.hand(E.REFRESH_MAIN_UNION_APPLY, NetCmd.NET_COMM_UNIONAPPLYINFO);
    this.hand(E.REFRESH_MAIN_UNION_RECEIVED, NetCmd.NET_COMM_UNIONINVITERECEIVED);
    this.hand(E.REFRESH_UNION_MEMBER_LIST, NetCmd.NET_COMM_UNIONMEMBERLIST);
    this.hand(E.REFRESH_UNION_EVENT_LIST, NetCmd.NET_COMM_UNIONEVENTLIST);
    this.hand(E.REFRESH_UNION_REPORT_LIST, NetCmd.NET_COMM_UNIONREPORTLIST);
    this.hand(E.REFRESH_UNION_LIST, NetCmd.NET_COMM_UNIONRANKINGLIST, NetCmd.NET_COMM_UNIONRANKINGUSERPAGE, NetCmd.NET_COMM_UNIONRANKINGQUERYBYNAME);
    this.hand(E.REFRESH_UNION_DETAIL, NetCmd.NET_COMM_UNIONLISTDETAIL);
    this.hand(E.REFRESH_UNION_INVITE_LIST, NetCmd.NET_COMM_UNIONINVITELIST);
    this.hand(E.REFRESH_UNION_APPLIED_LIST, NetCmd.NET_COMM_UNIONAPPLIEDPAGE);
    this.hand(E.REFRESH_UNION_DIPLOMACY_LIST, NetCmd.NET_COMM_UNIONDIPLOMACYLIST);
    this.hand(E.REFRESH_UNION_OTHER_DIPLOMACY_LIST, NetCmd.NET_COMM_UNIONOTHERDIPLOMACYLIST);
    this.hand(E.REFRESH_UNION_SCIENCE_DONATE_LIST, NetCmd.NET_COMM_UNIONSCIENCEDONATELIST);
    this.receiveMembership();
    this.receiveOffices();
    this.receiveDiplomacy();
    this.receiveSciences();
    this.receiveGarrisons();
  }

  private receiveMembership(): void {
    this.answer({
      NET_COMM_UNIONINFO: (info) => {
        UnionDataCache.instance.currentUnionData = info;
        announce(E.REFRESH_MAIN_UNION_INFO, info);
      },
      NET_COMM_UNIONCREATNEW: (reply) => (reply.nResult < 0 ? refuse('found', reply.nResult) : found(reply)),
      NET_COMM_UNIONINVITEACCEPT: ({ nResult, strName, nAllinceId }) => {
        if (nResult < 0 || !strName) return refuse('accept', nResult);
        hint('quenlor_data_145');
        join(nAllinceId, strName);
      },
      NET_COMM_UNIONRANKINGJOINAPPLY: ({ nResult }) => {
        if (nResult < 0) return refuse('apply', nResult);
        hint('quenlor_data_123');
        ask('NET_COMM_UNIONINFO');
        ask('NET_COMM_UNIONAPPLYINFO');
      },
      NET_COMM_UNIONAPPLYCANCEL: ({ nResult }) => nResult && ask('NET_COMM_UNIONAPPLYINFO'),
      NET_COMM_UNIONAPPLIEDUSERJOIN: ({ strName, nAllianceId }) => {
        hint('quenlor_data_149', strName);
        join(nAllianceId, strName);
      },
      NET_COMM_UNIONEXIT: ({ nResult }) => {
        if (nResult === -3 && UserInfoModel.nUnionLv === C.AUTHORITY_1) return hint('quenlor_data_132_2');
        if (nResult < 0) return refuse('leave', nResult);
        hint('quenlor_data_132');
        leave();
        ask('NET_COMM_SOURCEINFO');
      },
      NET_COMM_UNIONDISBAND: ({ nResult }) => {
        if (nResult < 0) return refuse('disband', nResult);
        hint('quenlor_data_132');
        leave();
      },
      NET_COMM_UNIONUSERDISMISS: () => {
        tell('quenlor_data_151', UserInfoModel.strUnionName);
        leave();
      },
    });
  }

  private receiveOffices(): void {
    this.answer({
      NET_COMM_UNIONINTROCHANGE: ({ strName, nResult }, { name = '', intro = '', bulletin: notice = '', color = 0, isApplyPass = 0 }) => {
        if (nResult < 0) {
          refuse('profile', nResult);
          // What he has written is not lost.
          return WndUtils.openByEvent(E.OPEN_UNION, UnionWinType.UnionIntro_Wnd, { name, intro, notice, color, isApplyPass });
        }
        hint('quenlor_data_127');
        UnionDataCache.instance.unsent = {};
        UserInfoModel.strUnionName = strName;
        ask('NET_COMM_UNIONINFO');
      },
      NET_COMM_UNIONLETTERSEND: ({ nResult }, letter) => {
        if (nResult < 0) return refuse('letter', nResult);
        PropDictModel.propReduce(C.PROP_CHUANYINFU);
        MailDataCache.instance.letGo(letter);
        hint('quenlor_data_88');
      },
      NET_COMM_UNIONINVITESEND: (reply) => {
        if (reply.nResult < 0) return refuse('invite', reply.nResult);
        hint('quenlor_data_119');
        announce(E.REFRESH_UNION_INVITE_ADD, reply);
      },
      NET_COMM_UNIONINVITECANCEL: ({ nResult }) => (nResult < 0 ? refuse('uninvite', nResult) : ask('NET_COMM_UNIONINVITELIST')),
      NET_COMM_UNIONAPPLIEDACCEPT: ({ nResult }) => {
        if (nResult < 0) return refuse('admit', nResult);
        hint('quenlor_data_147');
        ask('NET_COMM_UNIONAPPLIEDPAGE', { page: 0 });
      },
      NET_COMM_UNIONAPPLIEDREJECT: ({ nResult }) => (nResult < 0 ? refuse('reject', nResult) : ask('NET_COMM_UNIONAPPLIEDPAGE', { page: 0 })),
      NET_COMM_UNIONAUTHORITYCHANGE: ({ nResult }) => {
        if (nResult < 0) return refuse('promote', nResult);
        hint('quenlor_data_134');
        ask('NET_COMM_UNIONMEMBERLIST');
      },
      NET_COMM_UNIONAUTHORITYDISMISS: ({ nResult }) => {
        if (nResult < 0) return refuse('dismiss', nResult);
        hint('quenlor_data_126');
        ask('NET_COMM_UNIONMEMBERLIST');
        ask('NET_COMM_UNIONINFO');
      },
      NET_COMM_UNIONLEADERCHANGE: ({ nResult }) => {
        if (nResult < 0) return refuse('handOver', nResult);
        hint('quenlor_data_131');
        rankAs(C.AUTHORITY_4);
      },
      NET_COMM_UNIONRESIGN: ({ nResult }) => {
        if (nResult < 0) return refuse('resign', nResult);
        tell('quenlor_data_153');
        rankAs(C.AUTHORITY_4);
      },
      NET_COMM_UNIONLVCHANGE: ({ nRight }) => {
        tell('quenlor_data_152_3', UserInfoModel.strUnionName, UnionUtils.getRankName(nRight));
        rankAs(nRight);
      },
      NET_COMM_UNIONREPORTDETAIL: (reply) => announce(E.NET_COMM_UNIONREPORTDETAIL_REPLAY, reply),
    });
  }

  private receiveDiplomacy(): void {
    this.answer({
      NET_COMM_UNIONDIPLOMACYADD: ({ nResult, nTime }) => {
        if (nResult === -3) return hint('quenlor_data_128_2', TimeUtils.getLen(nTime));
        if (nResult < 0) return refuse('relate', nResult);
        ask('NET_COMM_UNIONDIPLOMACYLIST');
      },
      NET_COMM_UNIONDIPLOMACYDELETE: ({ nResult }) => (nResult < 0 ? refuse('unrelate', nResult) : ask('NET_COMM_UNIONDIPLOMACYLIST')),
      NET_COMM_UNIONDIPLOMACYAPPLY: ({ nResult }) => nResult > 0 && ask('NET_COMM_UNIONDIPLOMACYLIST'),
    });
  }

  private receiveSciences(): void {
    this.answer({
      NET_COMM_UNIONSCIENCEINFO: ({ arr }) => Data_Union.instance.updateScience(arr),
      NET_COMM_UNIONSCIENCETODONATE: (reply) => (reply.nResult === 1 ? donated(reply) : refuse('donate', reply.nResult)),
      NET_COMM_UNIONSCIENCEUPGRADE: (start) => {
        Data_Union.instance.upgradeScience(start.nType, start.nDelay);
        announce(E.REFRESH_UNION_SCIENCE_DETAIL, start);
      },
      NET_COMM_UNIONSCIENCEUPCOMPLETE: (end) => {
        Data_Union.instance.upCompleteScience(end.nType);
        announce(E.REFRESH_UNION_SCIENCE_DETAIL, end);
      },
    });
  }

  private receiveGarrisons(): void {
    this.answer({
      NET_COMM_UNIONGARRISONINFO: ({ cityId, arr }) => cityId === UserInfoModel.objCity.nId && announce(E.NET_COMM_UNIONGARRISONINFO_REPLAY, arr),
      NET_COMM_GARRISONREPATRIATE: ({ nDBId }) => {
        ask('NET_COMM_WAR_TASK_ARMTYPE', { arr: [nDBId] });
        ask('NET_COMM_UNIONGARRISONINFO');
      },
      NET_COMM_GARRISONGETSETTING: ({ nCity, bPermitOn, bDefenceOn }) => {
        if (nCity === UserInfoModel.objCity.nId) announce(E.NET_COMM_GARRISONGETSETTING_REPLAY, [bPermitOn, bDefenceOn]);
      },
    });
  }
}

function belong(id: number, name: string, rank: number): void {
  Object.assign(UserInfoModel, { nUnionId: id, strUnionName: name, nUnionLv: rank });
}

function rankAs(rank: number): void {
  UserInfoModel.nUnionLv = rank;
  announce(E.REFRESH_UNION_VIEW);
}

function join(id: number, name: string, rank = C.AUTHORITY_4): void {
  belong(id, name, rank);
  announce(E.REFRESH_UNION_VIEW);
  ask('NET_COMM_UNIONSCIENCEINFO');
}

function leave(): void {
  belong(-1, '', 0);
  UnionDataCache.instance.unsent = {};
  Data_Union.instance.resetScience();
  announce(E.REFRESH_UNION_VIEW);
}

function found({ nCityId, strName, nId }: Reply<'NET_COMM_UNIONCREATNEW'>): void {
  const { objCity, nAllianceCreateNum: before } = UserInfoModel;
  if (nCityId === objCity.nId) objCity.sourceReduce(0, 0, 0, FOUNDING_GOLD);
  if (before > 0) PropDictModel.propReduce(C.PROP_YGBH, before);
  UserInfoModel.nAllianceCreateNum++;
  hint('quenlor_data_109');
  join(nId, strName, C.AUTHORITY_1);
  ask('NET_COMM_SOURCEINFO');
}

function donated({ nCityId, nScienceType, nDonated, nPropType, nPropNum }: Reply<'NET_COMM_UNIONSCIENCETODONATE'>): void {
  if (nCityId === UserInfoModel.objCity.nId) UserInfoModel.objCity.sourceReduce(0, 0, 0, nDonated);
  hint('quenlor_data_139_4');
  if (nPropType > 0) {
    PropDictModel.propIncrease(nPropType, nPropNum);
    hint('quenlor_data_139_6', itemName(nPropType), nPropNum);
  }
  ask('NET_COMM_UNIONSCIENCEDONATELIST', { type: nScienceType });
  ask('NET_COMM_SOURCEINFO');
}
