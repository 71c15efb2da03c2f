import { city, double, int, list, messages, moment, rest, short, string, user } from '../../net/messages';

const ranking = {
  pageNum: short, pageId: short,
  arr: list({ nId: int, strName: string, strLeader: string, nMemberNum: short, nMark: double, nRank: int, nIsApplyPass: short }, 'num'),
};
const result = { nResult: short };
/** An alliance as the diplomats see it. */
const neighbour = { nAllianceId: int, strName: string, nRank: int, nMemberNum: short, strLeader: string, nMark: double };

const union = messages({
  NET_COMM_UNIONCREATNEW: { request: [user, city, string('name')], reply: { nCityId: int, strName: string, nId: int, nResult: short } },
  NET_COMM_UNIONINFO: {
    asks: true, request: [user],
    reply: {
      strCreater: string, strLeader: string, nMemberNum: short, nMemberMax: short, nOnlineNum: short, nRank: int, nMark: double, strIntro: string, strNotice: string, nColor: short,
      nIsApplyPass: short,
    },
  },
  NET_COMM_UNIONMEMBERLIST: {
    asks: true, request: [user], reply: { arr: list({ nId: int, strName: string, nUnionLv: short, nRank: int, nMark: double, nCityNum: short, last: int }, 'num') },
  },
  NET_COMM_UNIONEVENTLIST: { asks: true, request: [user, short('page')], reply: { pageNum: short, pageId: short, arr: list({ strName: string, time: moment }, 'num') } },
  NET_COMM_UNIONREPORTLIST: {
    asks: true, request: [user, short('type')],
    reply: {
      arr: list({ nType: short, nId: int, strName: string, strEnemyUnionName: string, strEnemyName: string, city: int, city2: int, time: moment, nResult: short }, 'num'),
    },
  },
  NET_COMM_UNIONREPORTDETAIL: { asks: true, request: [user, int('id')], reply: { nReportId: int, strContent: rest } },
  NET_COMM_UNIONINTROCHANGE: {
    request: [user, string('name'), string('intro'), string('bulletin'), short('color'), short('isApplyPass')], reply: { strName: string, nResult: short },
  },
  NET_COMM_UNIONLETTERSEND: { request: [user, string('title'), string('content')], reply: result },

  NET_COMM_UNIONRANKINGLIST: { asks: true, request: [user, short('page')], reply: ranking },
  NET_COMM_UNIONRANKINGUSERPAGE: { asks: true, request: [user], reply: ranking },
  NET_COMM_UNIONRANKINGQUERYBYNAME: { asks: true, request: [user, string('name'), short('page')], reply: ranking },
  NET_COMM_UNIONLISTDETAIL: {
    asks: true, request: [user, int('id')],
    reply: { nAllianceId: int, strCreater: string, strLeader: string, nMemberNum: short, nMemberMax: short, nRank: int, nMark: double, strIntro: string },
  },

  NET_COMM_UNIONINVITESEND: { request: [user, string('name')], reply: { nId: int, strName: string, nMark: double, nRank: int, time: moment, nResult: short } },
  NET_COMM_UNIONINVITECANCEL: { request: [user, int('id')], reply: { nId: int, nResult: short } },
  NET_COMM_UNIONINVITELIST: {
    asks: true, request: [user], reply: { arr: list({ nId: int, strName: string, nMark: double, nRank: int, strInviteFrom: string, time: moment }, 'num') },
  },
  NET_COMM_UNIONINVITERECEIVED: { asks: true, request: [user], reply: { arr: list({ nInviteId: int, strName: string, nMemberNum: short, nMark: double, nRank: int }, 'num') } },
  NET_COMM_UNIONINVITEACCEPT: { request: [user, int('id')], reply: { nResult: short, strName: string, nAllinceId: int } },

  NET_COMM_UNIONRANKINGJOINAPPLY: { request: [user, int('id')], reply: result },
  NET_COMM_UNIONAPPLYCANCEL: { request: [user, int('id')], reply: result },
  NET_COMM_UNIONAPPLYINFO: { asks: true, request: [user], reply: { arr: list({ nApplyId: int, strName: string }, 'num') } },
  NET_COMM_UNIONAPPLIEDPAGE: {
    asks: true, request: [user, short('page')],
    reply: { pageNum: short, pageId: short, arr: list({ nApplyId: int, strName: string, nMark: double, nRank: int, nCity: short, nApplyTime: moment }, 'num') },
  },
  NET_COMM_UNIONAPPLIEDACCEPT: { request: [user, int('id')], reply: result },
  NET_COMM_UNIONAPPLIEDREJECT: { request: [user, int('id')], reply: result },
  /** The player has been let in. */
  NET_COMM_UNIONAPPLIEDUSERJOIN: { reply: { strName: string, nAllianceId: int } },

  NET_COMM_UNIONAUTHORITYCHANGE: { request: [user, int('id'), short('right')], reply: result },
  NET_COMM_UNIONAUTHORITYDISMISS: { request: [user, int('id')], reply: result },
  NET_COMM_UNIONLEADERCHANGE: { request: [user, string('name')], reply: result },
  /** Only the low half of the player's id travels. */
  NET_COMM_UNIONRESIGN: { request: [short('user')], reply: result },
  NET_COMM_UNIONLVCHANGE: { reply: { nRight: short } },
  NET_COMM_UNIONEXIT: { request: [user, string('password')], reply: result },
  NET_COMM_UNIONDISBAND: { request: [user, string('password')], reply: result },
  NET_COMM_UNIONUSERDISMISS: { reply: {} },

  NET_COMM_UNIONDIPLOMACY: { asks: true, request: [user, short('type')], reply: { arr: list({ strName: string, nRank: int, nMemberNum: short, strLeader: string, nMark: double }, 'num') } },
  NET_COMM_UNIONDIPLOMACYLIST: { asks: true, request: [user], reply: { arr: list({ ...neighbour, nType: short }, 'num') } },
  NET_COMM_UNIONOTHERDIPLOMACYLIST: { asks: true, request: [user, short('start'), short('end')], reply: { totalNum: short, arr: list(neighbour, 'num') } },
  NET_COMM_UNIONDIPLOMACYADD: { request: [user, int('id'), short('type')], reply: { nType: short, nResult: short, nTime: int } },
  NET_COMM_UNIONDIPLOMACYDELETE: { request: [user, int('id')], reply: result },
  NET_COMM_UNIONDIPLOMACYAPPLY: { request: [user, int('id'), short('type')], reply: result },

  NET_COMM_UNIONSCIENCEINFO: { asks: true, request: [user], reply: { arr: list({ nType: short, nLevel: short, nState: short, nDelay: int }, 'nNum') } },
  NET_COMM_UNIONSCIENCEDONATELIST: {
    asks: true, request: [user, short('type')],
    reply: { nType: short, nGold: double, arr: list({ nUserId: int, strName: string, nDonated: double, nLevel: short, nMark: double, nCity: short }, 'num') },
  },
  NET_COMM_UNIONSCIENCETODONATE: {
    request: [user, city, short('type'), double('num')],
    reply: { nCityId: int, nScienceType: short, nDonated: double, nPropType: short, nPropNum: short, nResult: short },
  },
  NET_COMM_UNIONSCIENCEUPGRADE: { reply: { nType: short, nGold: double, nDelay: int } },
  NET_COMM_UNIONSCIENCEUPCOMPLETE: { reply: { nType: short } },

  /** The allies' troops in a city, and what its lord allows them. */
  NET_COMM_UNIONGARRISONINFO: {
    asks: true, request: [user, city],
    reply: { cityId: int, arr: list({ nId: int, strOwnerName: string, strGenName: string, nArmType: short, nArmNum: int, city: int, time: moment, length: int }, 'num') },
  },
  NET_COMM_GARRISONREPATRIATE: {
    request: [user, city, int('id')],
    reply: { num: short, nDBId: int, strEnemyName: string, nSrcCityId: int, nTarCityId: int, strSrcCityName: string, strTarCityName: string, nDelay: int },
  },
  NET_COMM_GARRISONSETPERMIT: { request: [user, city, short('permit')], reply: { nCity: int, bSetOn: short } },
  NET_COMM_GARRISONSETDEFENCE: { request: [user, city, short('permit')] },
  NET_COMM_GARRISONGETSETTING: { asks: true, request: [user, city], reply: { nCity: int, bPermitOn: short, bDefenceOn: short } },
});

export default union;
declare module '../../net/messages' { interface Messages { union: typeof union } }
