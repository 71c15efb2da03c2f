import { double, int, list, messages, short, string, user } from '../../net/messages';

const ranking = {
  pageNum: short, pageId: short,
  arr: list({ nId: int, strName: string, strLeader: string, nMemberNum: short, nMark: double, nRank: int, nIsApplyPass: short }, 'num'),
};

const union = messages({
  NET_COMM_UNIONRANKINGLIST: { request: [user, short('page')], reply: ranking },
  NET_COMM_UNIONRANKINGUSERPAGE: { request: [user], reply: ranking },
  NET_COMM_UNIONRANKINGQUERYBYNAME: { request: [user, string('name'), short('page')], reply: ranking },

  NET_COMM_UNIONSCIENCEINFO: { request: [user], reply: { arr: list({ nType: short, nLevel: short, nState: short, nDelay: int }, 'nNum') } },
});

export default union;
declare module '../../net/messages' { interface Messages { union: typeof union } }
