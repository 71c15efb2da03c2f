/*
 * Describes the requests and replies for wings and god equipment, field by field. The table serves
 * at run time, where WingEquipEventType builds its notices from it, and in the types, where it
 * joins the Messages interface.
 */
import { city, int, list, messages, short, user } from '../../net/messages';

/**
 * Shared by putting on and replacing, so a change here alters both messages.
 */
const onGeneral = { request: [user, city, int('genId'), int('equipId')], reply: { nResult: short, nCity: int, nGenId: int, nEquipId: int } } as const;
/**
 * Shared likewise by putting on and taking off.
 */
const onHorse = { request: [user, city, int('horseId'), int('equipId')], reply: { nResult: short, nCity: int, nHorseId: int, nEquipId: int } } as const;

const wingequip = messages({
  NET_COMM_WING_EQUIP_INFO: {
    asks: true, request: [user],
    reply: { arr: list({ nId: int, nType: short, nGenId: int, nHorseId: int, nLevel: short, nStatus: short, nDelay: int }) },
  },
  NET_COMM_GENERAL_TAKEON_WING: onGeneral,
  NET_COMM_GENERAL_REPLACE_WING: onGeneral,
  NET_COMM_HORSE_TAKEON_WING_EQUIP: onHorse,
  NET_COMM_HORSE_TAKEOFF_WING_EQUIP: onHorse,
  NET_COMM_WING_GOD_EQUIP_UPGRADE: { request: [user, city, int('id')], reply: { nResult: short, nCity: int, nEquipId: int, nDelay: int } },
  NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH: { request: [user, int('id')], reply: { nResult: short, nEquipId: int, nDelay: int } },
  NET_COMM_WING_GOD_EQUIP_UPGRADE_ACC: {
    request: [user, int('id'), short('prop'), short('num')],
    reply: { nResult: short, nEquipId: int, nProp: short, nNum: short, nDelay: int },
  },
});

export default wingequip;
/**
 * Merges the table into the interface for the type checker alone; nothing of this line runs.
 */
declare module '../../net/messages' { interface Messages { wingequip: typeof wingequip } }
