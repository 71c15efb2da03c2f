import { city, int, list, messages, short, string, user } from '../../net/messages';

const jeweltower = messages({
  NET_COMM_TOWER_NPC_INFO: { asks: true, request: [user], reply: { nTowerNPCLevel: int, nBuyTowerNPCNum: short, nTowerNPCNumFree: short } },
  NET_COMM_TOWER_NPC_ATTACK: {
    request: [user, city, short('gens'), [int('general')], int('inspire')],
    reply: { nResult: short, nLevel: int, nWarResult: short, nGold: int, nProp: short, nWarCount: short },
  },
  NET_COMM_TOWER_NPC_NUM_RESET: { request: [user], reply: { nResult: short } },
  NET_COMM_TOWER_NPC_NUM_BUY: { request: [user, short('1')], reply: { nResult: short, nPayType: short } },
  NET_COMM_TOWER_NPC_RANK: { asks: true, request: [user], reply: { arr: list({ nSeq: short, strNickname: string, nTitleLevel: short, strUnionName: string }, 'nNum') } },
  NET_COMM_TOWER_NPC_GENERAL_INFO: {
    asks: true, request: [user],
    reply: { nLevel: short, nLeftAttackNum: short, nArmNum: int, arr: list({ nGenType: short, nGenLevel: short }, 'nNum') },
  },
});

export default jeweltower;
declare module '../../net/messages' { interface Messages { jeweltower: typeof jeweltower } }
