import { city, int, list, messages, short, string, user } from '../../net/messages';

const pushmap = messages({
  NET_COMM_PUSH_MAP: { asks: true, request: [user], reply: { nMaxLevel: short, arr: list({ nLv: short, nOpen: short }, 'num'), nMaxLittleLevel: short } },
  NET_COMM_PUSHMAP_BEGIN: {
    request: [user, city, short('difficul'), short('level'), short('gens'), [int('general')], short('inspire')],
    reply: {
      nResult: short, nCity: int, nLv: short, arrGen: list(int, 'num'), arrField: list({ strName: string, nNPC: short, nType: short, nArms: int }, 'num1'),
    },
  },
  NET_COMM_PUSHMAP_ATTACK: { request: [user, short('enemy')], reply: short },
  /** A fight is over. */
  NET_COMM_PUSHMAP_SOLDIERCHANGE: {
    reply: { nActive: short, strName: string, nArms1: int, nNPC: short, nArms2: int, nDropType: short, nDropEquip: int, nResourceNum: int },
  },
  NET_COMM_PUSHMAP_LEAVE: { request: [user], reply: short },
  /** The field is over. */
  NET_COMM_PUSHMAP_RESULT: { reply: short },
});

export default pushmap;
declare module '../../net/messages' { interface Messages { pushmap: typeof pushmap } }
