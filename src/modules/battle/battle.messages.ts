import { city, double, int, list, messages, short, string, user } from '../../net/messages';

const generals = { arrGen: list(int, 'num'), nResult: short };
const joined = { nRoom: int, ...generals };
const opened = { nNum: short, bUnion: short, ...generals };

const battle = messages({
  /** For each level: how many attempts are left, whether a battle is on, whether the player has reserved a place. */
  NET_COMM_BATTLEMAPINFO: { asks: true, request: [user], reply: { arr: list({ num1: short, num2: short, num3: short, num4: short }, 'num') } },
  NET_COMM_BATTLELOBBYINFO: {
    asks: true, request: [user, short('level'), short('page')],
    reply: { lv: short, pageTotal: short, pageNum: short, arr: list({ nId: int, strName: string, nNum: short, nLimit: short, bUnion: short, strUnion: string }, 'num') },
  },
  /** Sent whenever a room has changed: its captain and its members. */
  NET_COMM_BATTLEROOMINFO: {
    asks: true, request: [user],
    reply: { str: string, arr: list({ strName: string, nImage: short, strUnion: string, nMark: double, nGenNum: short, nArmNum: int, nLevel: short }, 'num') },
  },
  NET_COMM_BATTLEROOMJOIN: {
    request: [user, city, short('level'), short('image'), int('index'), short('gens'), [int], short('inspire'), int('secondCityId')],
    reply: { ...joined, nSecondCity: int },
  },
  NET_COMM_BATTLEROOMLEAVE: { request: [user], reply: generals },
  NET_COMM_BATTLEROOMKICKOFF: { request: [user, string('name')], reply: { strName: string, nResult: short } },
  NET_COMM_BATTLEROOMSORT: { request: [user, string('name'), short('direction')], reply: { strName: string, nDire: short, nResult: short } },
  NET_COMM_BATTLEROOMCREAT: {
    request: [user, city, short('level'), short('image'), short('count'), short('alliance'), short('gens'), [int], short('inspire'), int('secondCityId')],
    reply: { ...opened, nSecondCity: int },
  },
  NET_COMM_BATTLEROOMDESTROY: { request: [user], reply: generals },
  NET_COMM_BATTLEROOMJOINFAST: { request: [user, city, short('level'), short('image'), int('index')], reply: joined },
  NET_COMM_BATTLEROOMCREATFAST: { request: [user, city, short('level'), short('image'), short('count'), short('alliance')], reply: opened },
  NET_COMM_BATTLEROOMBEGIN: { request: [user], reply: { nResult: short } },
  /** A battle is over; above 0 it was won. */
  NET_COMM_BATTLEROOMEND: { reply: short },
  NET_COMM_BATTLEROOMINVITE: { request: [user] },
  NET_COMM_BATTLE_OTHER_LEAVE: { reply: { strName: string } },
  NET_COMM_BATTLE_JUMP: { request: [user, short('level')], reply: { nResult: short } },
  /** The room goes on to another level. */
  NET_COMM_BATTLE_OTHER_JUMP: { reply: { nLevel: short } },
  NET_COMM_BATTLE_OWNERSUPPLY: { request: [user], reply: { arr: list({ nGenID: int, nArmNum: int }, 'len') } },
  NET_COMM_BATTLE_OTHERSUPPLY: { reply: { strName: string, nArms: int } },
});

export default battle;
declare module '../../net/messages' { interface Messages { battle: typeof battle } }
