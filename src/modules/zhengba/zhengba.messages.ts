import { city, double, int, list, messages, short, string, user } from '../../net/messages';

const generals = { arrGen: list(int, 'num'), nResult: short };

/** What the requests call a level is the number of a city. */
const zhengba = messages({
  /** `sWarName` are the alliances that have fought for a city today. */
  NET_COMM_FORCEMAPINFO: {
    asks: true, request: [user],
    reply: { arr: list({ nLv: short, nState: short, sWarName: list(string, 'nWar'), bWaitting: short, strUnion: string, nColor: short, nOrder: short }, 'num') },
  },
  NET_COMM_FORCELOBBYINFO: {
    asks: true, request: [user, short('level'), short('page')],
    reply: { result: short, lv: short, pageTotal: short, pageNum: short, arr: list({ nId: int, strTeamName: string, nTeamNum: short }, 'num') },
  },
  /** Sent whenever a room has changed: its members. */
  NET_COMM_FORCEROOMINFO: { reply: { result: short, arr: list({ strName: string, nImage: short, strUnion: string, nMark: double, nGenNum: short, nArmNum: int }, 'num') } },
  NET_COMM_FORCEROOMJOIN: { request: [user, city, short('level'), short('image'), int('index'), short('gens'), [int], short('inspire')], reply: { nRoom: int, ...generals } },
  NET_COMM_FORCEROOMLEAVE: { request: [user], reply: generals },
  NET_COMM_FORCEROOMKICKOFF: { request: [user, string('name')], reply: { nKickName: string, nResult: short } },
  NET_COMM_FORCEROOMCREAT: { request: [user, city, short('level'), short('image'), short('gens'), [int], short('inspire')], reply: generals },
  NET_COMM_FORCEROOMDESTROY: { request: [user], reply: generals },
  NET_COMM_FORCEROOMCREATFAST: { request: [user, city, short('level'), short('image')], reply: generals },
  /** The battle for a city is over: everybody comes home. */
  NET_COMM_FORCEROOMEND: { reply: { result: short, level: short, arr: list(int, 'num') } },
  /** Another room has taken the city. */
  NET_COMM_FORCEROOMCAPTURED: { reply: { arrGen: list(int, 'num') } },
  NET_COMM_FORCEENCOURAGE: { request: [user, short('level'), city], reply: { nArg1: short, nArg2: short } },
  /** The team challenges the city's garrison. */
  NET_COMM_FORCER_NPC: { request: [user], reply: { nResult: short } },
  NET_COMM_FORCE_OTHER_LEAVE: { reply: { strName: string } },
  /** Who has won a city, at the end of its contest. */
  NET_COMM_FORCE_RESULT: { reply: { nResult: short, nLevel: int } },
  NET_COMM_ALLIANCE_WAR_INVITE: { request: [user] },
});

export default zhengba;
declare module '../../net/messages' { interface Messages { zhengba: typeof zhengba } }
