import { city, double, int, list, messages, moment, short, string, user } from '../../net/messages';

const ranking = {
  pageNum: short, pageId: short,
  arr: list({ nId: int, strName: string, strLeader: string, nMemberNum: short, nMark: double, nRank: int, nIsApplyPass: short }, 'num'),
};

const union = messages({
  NET_COMM_UNIONRANKINGLIST: { request: [user, short('page')], reply: ranking },
  NET_COMM_UNIONRANKINGUSERPAGE: { request: [user], reply: ranking },
  NET_COMM_UNIONRANKINGQUERYBYNAME: { request: [user, string('name'), short('page')], reply: ranking },

  NET_COMM_UNIONSCIENCEINFO: { request: [user], reply: { arr: list({ nType: short, nLevel: short, nState: short, nDelay: int }, 'nNum') } },

  /** The allies' troops in a city, and what its lord allows them. */
  NET_COMM_UNIONGARRISONINFO: {
    request: [user, city],
    reply: { cityId: int, arr: list({ nId: int, strOwnerName: string, strGenName: string, nArmType: short, nArmNum: int, city: int, time: moment, length: int }, 'num') },
  },
  NET_COMM_GARRISONREPATRIATE: {
    request: [user, city, int('id')],
    reply: { num: short, nDBId: int, strEnemyName: string, nSrcCityId: int, nTarCityId: int, strSrcCityName: string, strTarCityName: string, nDelay: int },
  },
  NET_COMM_GARRISONSETPERMIT: { request: [user, city, short('permit')], reply: { nCity: int, bSetOn: short } },
  NET_COMM_GARRISONSETDEFENCE: { request: [user, city, short('permit')] },
  NET_COMM_GARRISONGETSETTING: { request: [user, city], reply: { nCity: int, bPermitOn: short, bDefenceOn: short } },
});

export default union;
declare module '../../net/messages' { interface Messages { union: typeof union } }
