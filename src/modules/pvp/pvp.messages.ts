import { city, double, int, list, messages, short, string, user } from '../../net/messages';

const generals = { arrGen: list(int, 'num'), nResult: short };
const opened = { nNum: short, ...generals };

const pvp = messages({
  NET_COMM_PVPLOBBYINFO: {
    asks: true, request: [user, short('page')],
    reply: { pageTotal: short, pageNum: short, arr: list({ nId: int, strName: string, nTeam1: short, nTeam2: short, nLimit: short }, 'num') },
  },
  /** Sent whenever a room has changed: its captain and its members. */
  NET_COMM_PVPROOMINFO: { reply: { str: string, arr: list({ strName: string, nImage: short, strUnion: string, nMark: double, nGenNum: short, nArmNum: int, nTeam: short }, 'num') } },
  NET_COMM_PVPROOMJOIN: { request: [user, city, short('image'), int('index'), short('team'), short('gens'), [int], short('inspire')], reply: { nRoom: int, ...generals } },
  NET_COMM_PVPROOMLEAVE: { request: [user], reply: generals },
  NET_COMM_PVPROOMKICKOFF: { request: [user, string('name')], reply: { strName: string, nResult: short } },
  NET_COMM_PVPROOMCREAT: { request: [user, city, short('image'), short('count'), short('gens'), [int], short('inspire')], reply: opened },
  NET_COMM_PVPROOMDESTROY: { request: [user], reply: generals },
  /** `count` is how many the whole room takes; the reply tells how many each side. */
  NET_COMM_PVPROOMCREATFAST: { request: [user, city, short('image'), short('count')], reply: opened },
  /** Everybody in the room hears it: the battle is on, and the room is closed. */
  NET_COMM_PVPROOMBEGIN: { request: [user], reply: { nResult: short } },
});

export default pvp;
declare module '../../net/messages' { interface Messages { pvp: typeof pvp } }
