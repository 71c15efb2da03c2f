import { city, int, list, messages, short, string, user } from '../../net/messages';

const equipped = { nEquipId: int, nStoneType: short, nResult: short };

const equip = messages({
  NET_COMM_EQUIPMENTHOLDINGLIST: {
    asks: true, request: [user],
    reply: {
      arr: list({
        nId: int, nType: short, nEnduring: short, nDurMax: short, nTieGen: int, nLv: short,
        nForce: int, nWit: int, nPower: int, nCommand: int, nQuick: int,
        nCombine: short, nHoleNum: short, nStoreArr: list(short), nPos: short,
      }),
    },
  },
  NET_COMM_EQUIPMENTTIEUP: {
    request: [user, city, int('equipId'), int('genId'), short('pos')],
    reply: { nCity: int, nEquipId: int, nGenId: int, nResult: short, nPos: short },
  },
  NET_COMM_EQUIPMENTTIEOFF: { request: [user, city, int('equipId')], reply: { nCity: int, nEquipId: int, nResult: short } },
  NET_COMM_EQUIPMENTDURCUT: { reply: { arr: list({ nEquipId: int, nEnduring: short }) } },
  NET_COMM_EQUIPMENTREPAIR: {
    request: [user, city, int('equipId'), short('propType')],
    reply: { nCity: int, nEquipId: int, nEnduring: short, nProp: short, nResult: short },
  },
  NET_COMM_EQUIPMENTDROP: { request: [user, int('equipId'), string('password')], reply: { nEquipId: int, nResult: short } },
  NET_COMM_EQUIP_ALLREPAIR: {
    request: [user, city, short('assist')],
    reply: { nCity: int, arr: list({ equip: int, endur: short }), nResult: short },
  },
  NET_COMM_EQUIPMENT_UPGRADE: { request: [user, city, int('equipId')], reply: { nResult: short, nEquipId: int } },
  NET_COMM_EQUIP_SEND: {
    request: [user, int('equipId'), string('nickname'), string('password')],
    reply: { nResult: short, nEquipId: int, nPropNum: short },
  },
  NET_COMM_EQUIP_RECEIVED: {
    reply: {
      nId: int, nType: short, nEnduring: short, nDurMax: short, nLv: short,
      fForce: int, fWit: int, fPower: int, fCommand: int, fQuick: int,
      nNum: short, nHoleNum: short, nStoreArr: list(short),
    },
  },
  NET_COMM_EQUIP_HOLE: { request: [user, int('equipId')], reply: { nEquipId: int, nResult: short } },
  NET_COMM_EQUIP_TAKE_STONE: { request: [user, int('equipId'), short('stoneType')], reply: equipped },
  NET_COMM_EQUIP_TAKEOFF_STONE: { request: [user, int('equipId'), short('stoneType')], reply: equipped },
  NET_COMM_FREE_MASTER: { request: [user], reply: { nResult: short, nEquipId: int, nEquipType: short } },
  NET_COMM_MASTER: { request: [user, short('nNum')], reply: { nResult: short, arr: list({ nEquipId: int, nEquipType: short }) } },
});

export default equip;
declare module '../../net/messages' { interface Messages { equip: typeof equip } }
