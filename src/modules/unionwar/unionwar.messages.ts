import { city, int, list, messages, short, string, user } from '../../net/messages';

const unionwar = messages({
  NET_COMM_PVE_MAP: { asks: true, request: [user, short('nStory')], reply: { nStory: short, arr: list({ nLevel: short, nOpen: short, nRoomStatus: short }, 'num') } },
  NET_COMM_PVE_JOINROOM: {
    request: [user, city, short('nLevel'), short('image'), short('gens'), [int('general')], short('inspire')],
    reply: {
      nResult: short, nCity: int, arrGen: list(int, 'num'), strName: string,
      arrField: list({ strName: string, nImage: short, nType: short, nArms: int, nTopLv: short, bCatcher: short }, 'num1'),
    },
  },
  NET_COMM_PVE_KICKOFF: { request: [user, string('strName')], reply: { strName: string, nResult: short } },
  NET_COMM_PVE_OTHERNEW: { reply: { strName: string, nImage: short, nType: short, nArms: int, nTopLv: short } },
  NET_COMM_PVE_OTHERLEAVE: { reply: { isSkip: short, info: list(string, 'num') } },
  NET_COMM_PVE_CAPTAINCHANGE: { reply: string },
  NET_COMM_PVE_BEGIN: { request: [user], reply: { result: short, strName: string, arr: list({ strName: string, nNPC: short, nType: short, nArms: int }, 'num') } },
  NET_COMM_PVE_ATTACK: { request: [user, short('nId')], reply: short },
  /** A fight is over. */
  NET_COMM_PVE_SOLDIERCHANGE: {
    reply: { nActive: short, strName: string, nArms1: int, nNPC: short, nArms2: int, nDropType: short, nDropEquip: int, nResourceNum: int },
  },
  NET_COMM_PVE_LEAVE: { request: [user], reply: { nResult: short } },
  NET_COMM_PVE_RANKING: { reply: { arr: list({ nRank: short, strName: string, nArmy: int }, 'num') } },
  NET_COMM_PVE_JUMP: { request: [user, short('nLevel')], reply: { nResult: short } },
  NET_COMM_PVE_IMAGECHANGE: { request: [user, short('nField'), short('nImage'), short('0'), short('0')], reply: { nResult: short, nField: short, nImage: short } },
  NET_COMM_OTHER_IMAGECHANGE: { reply: { nField: short, strName: string, nImage: short } },
  NET_COMM_PVE_OWNERSUPPLY: { request: [user], reply: { arr: list({ nGenId: int, nArms: int }, 'num') } },
  NET_COMM_PVE_OTHERSUPPLY: { reply: { strName: string, nArms: int } },
  NET_COMM_PVE_OWNERPETCATCHER: { request: [user], reply: { nResult: short } },
  NET_COMM_PVE_OTHERPETCATCHER: { reply: { strName: string } },
  NET_COMM_PVE_JUMPNOTICE: { reply: { nLevel: short } },
  NET_COMM_UNIONWAR_INVATE: { request: [user] },
});

export default unionwar;
declare module '../../net/messages' { interface Messages { unionwar: typeof unionwar } }
