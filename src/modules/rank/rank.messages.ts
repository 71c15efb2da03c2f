import { double, float, int, list, messages, short, string, user } from '../../net/messages';

const users = {
  pageNum: short, pageId: short,
  arr: list({ strName: string, nMark: double, nRank: int, strUnionName: string }, 'number'),
};
const generals = {
  pageNum: short, pageId: short,
  arr: list({ strName: string, nMark: int, nLevel: short, strUnion: string, nRank: int }, 'num'),
};
const armies = {
  pageNum: short, pageId: short,
  arr: list({ strName: string, nMark: int, nNum: int, strUnion: string, nRank: int }, 'num'),
};

const rank = messages({
  NET_COMM_RANKINGINFO: { asks: true, request: [user, short('page')], reply: users },
  NET_COMM_RANKINGQUERY: { asks: true, request: [user, string('name'), short('page')], reply: users },
  NET_COMM_RANGINGUSERPAGE: { asks: true, request: [user], reply: users },

  NET_COMM_GENERALRANKINGLIST: {
    asks: true, request: [user, short('page')],
    reply: { ...generals, arr: list({ strName: string, nMark: int, nLevel: int, strUnion: string, nRank: int }, 'num') },
  },
  NET_COMM_GENERALRANKINGUSERPAGE: { asks: true, request: [user], reply: generals },
  NET_COMM_GENERALRANKINGQUERYBYNAME: { asks: true, request: [user, string('name'), short('page')], reply: generals },

  NET_COMM_ARMYRANKINGLIST: {
    asks: true, request: [user, short('page')],
    reply: { ...armies, arr: list({ strName: string, nMark: float, nNum: float, strUnion: string, nRank: int }, 'num') },
  },
  NET_COMM_ARMYRANKINGUSERPAGE: { asks: true, request: [user], reply: armies },
  NET_COMM_ARMYRANKINGQUERYBYNAME: { asks: true, request: [user, string('name'), short('page')], reply: armies },

  NET_COMM_NPCRANKINGLIST: {
    asks: true, request: [user],
    reply: { arr: list({ strNPC: string, xPos: short, yPos: short, strUser: string, strUnion: string, nMark: double, nNum: short }, 'num') },
  },
  NET_COMM_HORSERANKINGLIST: {
    asks: true, request: [user],
    reply: {
      arr: list({ nType: short, strUser: string, strNum: string, strHorse: string, nLevel: short, nMark: int, nProp: short, nRice: int }, 'num'),
    },
  },
  NET_COMM_FORCERANKINGLIST: {
    asks: true, request: [user],
    reply: { arr: list({ strCity: string, strUnion: string, nDays: short, nCombo: short }, 'num') },
  },
  NET_COMM_FIELD_RANKINGLIST: {
    asks: true, request: [user],
    reply: { arr: list({ nType: short, nRank: short, strName: string, nMark: int }, 'num') },
  },
  NET_COMM_COMPETE_RANK: {
    asks: true, request: [user],
    reply: { arr: list({ nRank: short, strName: string, nMark: short }, 'len') },
  },
});

export default rank;
declare module '../../net/messages' { interface Messages { rank: typeof rank } }
