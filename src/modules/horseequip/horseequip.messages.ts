/*
 * Declares the fields and field types of each horse equipment message, for the request and the
 * reply. The handlers in HorseEquipProxy take their values by these names, so a renamed field has
 * to be renamed there too. The group is exported as a value and also added to the Messages
 * interface for the type checker.
 */
import { city, int, list, messages, short, string, user } from '../../net/messages';

/**
 * Setting a stone and taking one out carry the same fields, so both messages share this object and
 * a change here alters both.
 */
const inlaid = { request: [user, int('equipId'), short('stoneType')], reply: { nEquipId: int, nStoneType: short, nResult: short } } as const;

/**
 * An entry without a request, such as NET_COMM_HORSEEQUIP_DURCUT, describes something the server
 * sends of its own accord.
 */
const horseequip = messages({
  NET_COMM_HORSEEQUIP_HOLDING: {
    asks: true, request: [user],
    reply: {
      arr: list({
        nId: int, nType: short, nEnduring: short, nDurMax: short, nTieGen: int, nLv: short,
        nForce: int, nCombine: short, nHoleNum: short, nStoreArr: list(short),
      }),
    },
  },
  NET_COMM_HORSEEQUIP_TIEUP: { request: [user, city, int('equipId'), int('horseId')], reply: { nCity: int, nEquipId: int, nHorseId: int, nResult: short } },
  NET_COMM_HORSEEQUIP_TIEOFF: { request: [user, city, int('id')], reply: { nCity: int, nEquipId: int, nResult: short } },
  NET_COMM_HORSEEQUIP_DURCUT: { reply: { arr: list({ nEquipId: int, nEnduring: short }) } },
  NET_COMM_HORSEEQUIP_REPAIR: {
    request: [user, city, int('id'), short('prop')],
    reply: { nCity: int, nEquipId: int, nEnduring: short, nProp: short, nResult: short },
  },
  NET_COMM_HORSEEQUIP_ALLREPAIR: {
    request: [user, city, short('assist')],
    reply: { nCity: int, arr: list({ equip: int, endur: short }), nResult: short },
  },
  NET_COMM_HORSEEQUIP_DROP: { request: [user, int('equipId'), string('password')], reply: { nEquipmentId: int, nResult: short } },
  NET_COMM_HORSEEQUIP_UPGRADE: { request: [user, city, int('equipId')], reply: { nResult: short, nEquipId: int } },
  NET_COMM_HORSEEQUIP_SEND: {
    request: [user, int('equipId'), string('nickname'), string('password')],
    reply: { nResult: short, nEquipId: int, nPropNum: short },
  },
  NET_COMM_HORSEEQUIP_RECEIVED: {
    reply: { nId: int, nType: short, nEnduring: short, nDurMax: short, nLv: short, nAdd: int, nCombine: short, nHoleNum: short, nStoreArr: list(short) },
  },
  NET_COMM_HORSE_EQUIP_HOLE: { request: [user, int('equipId')], reply: { nEquipId: int, nResult: short } },
  NET_COMM_HORSE_EQUIP_TAKE_STONE: inlaid,
  NET_COMM_HORSE_EQUIP_TAKEOFF_STONE: inlaid,
});

export default horseequip;
/**
 * Interface merging makes these messages known to the types built on Messages; it leaves nothing
 * behind at run time.
 */
declare module '../../net/messages' { interface Messages { horseequip: typeof horseequip } }
