import { city, int, list, messages, moment, short, string, user } from '../../net/messages';

const made = [user, city, short('id'), short('num')] as const;
const used = { nType: short, nNum: short };

const town = messages({
  NET_COMM_STONE_MIX: {
    request: [user, city, short('mainType'), short('subType'), string('password')],
    reply: { nCity: int, nStoneType: short, result: short },
  },
  NET_COMM_SKILL_MIX: { request: made, reply: { nCid: int, nCold: int, nSkillType: short, nSkillNum: short, arr: list(used, 'nTime') } },
  NET_COMM_PET_MIX: { request: made, reply: { nCid: int, nCold: int, nPetType: short, nPetNum: short, arr: list(used, 'nTime') } },
  NET_COMM_MYSTERY_TOBLEND: { request: [user, city, short('id')], reply: { nResult: short, nCity: int, nMaterial: short, nProduct: short } },

  NET_COMM_GOD_EVIL_NPC_INFO: {
    asks: true, request: [user],
    reply: { nPassLevel: short, npcArr: list({ nLevel: short, nAttackTime: moment, nBuyGenTime: moment, nBuyGenEquipTime: moment }) },
  },
  NET_COMM_GOD_EVIL_NPC_WAR: {
    request: [user, city, short('gens'), [int('general')], short('level'), short('inspire')],
    reply: {
      nResult: short, nCity: int, genArr: list(int), nLevel: short,
      nRice: int, nWood: int, nIron: int, nGold: int, nGeneral: short, nHorse: short, nRequte: short,
    },
  },
  NET_COMM_GOD_EVIL_BUY_GENERAL: {
    request: [user, city, short('level'), short('pos'), short('1'), short('0'), short('0')],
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
