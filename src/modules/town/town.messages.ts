import { city, int, list, messages, short, user } from '../../net/messages';

const town = messages({
  NET_COMM_GOD_EVIL_NPC_INFO: {
    request: [user],
    reply: { nPassLevel: short, npcArr: list({ nLevel: short, nAttackTime: int, nBuyGenTime: int, nBuyGenEquipTime: int }, 'nNum') },
  },
  NET_COMM_GOD_EVIL_NPC_WAR: {
    request: [user, city, short('count'), [int('general')], short('level'), short('inspiration')],
    reply: {
      nResult: short, nCity: int, genArr: list(int, 'nNum'), nLevel: short,
      nRice: int, nWood: int, nIron: int, nGold: int, nGeneral: short, nHorse: short, nRequte: short,
    },
  },
  NET_COMM_GOD_EVIL_BUY_GENERAL: {
    request: [user, city, short('level'), short('position'), short('1'), short('0'), short('0')],
    reply: {
      nResult: short, nLevel: short, nMoney: short, nCity: int, nGenId: int, nTypeID: short, nPos: short,
      nSkillID: int, nKillSkillID: int, nPayType: short,
    },
  },
  NET_COMM_GOD_EVIL_BUY_EQUIP: {
    request: [user, short('level'), short('1'), short('0'), short('0')],
    reply: { nResult: short, nLevel: short, nMoney: short, nEquipID: int, nEquipType: short, nPayType: short },
  },
});

export default town;
declare module '../../net/messages' { interface Messages { town: typeof town } }
