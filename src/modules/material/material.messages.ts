import { city, int, list, messages, short, string, user } from '../../net/messages';

const ofJob = [user, city, int('nDBId')] as const;

const mix = [user, city, int('main'), int('sub'), short('prop'), string('password')] as const;

const material = messages({
  NET_COMM_EQUIPMENTMIX: {
    request: mix,
    reply: { nCity: int, nId: int, nLv: short, nForce: int, nWit: int, nPower: int, nCommand: int, nQuick: int, nSubEquip: int, nProp: short, nResult: short },
  },
  NET_COMM_ARTIFICE_EQUIP: { request: mix, reply: { nCity: int, nId: int, nLv: short, nAdd: int, nSubEquip: int, nProp: short, nResult: short } },
  NET_COMM_EQUIPMENTTOBLEND: {
    request: [user, city, short('material'), short('nNum')],
    reply: { nCity: int, nResult: short, nMaterial: short, arrResult: list({ material: short, num: short }) },
  },
  NET_COMM_EQUIPMENTTOMAKEUP: {
    request: [user, city, short('book')],
    reply: { nCity: int, nResult: short, nBook: short, nEquipmentId: int, nEquipmentType: short },
  },
  NET_COMM_EQUIPMENTFORGINGLIST: {
    asks: true, request: [user, city],
    reply: { city: int, arr: list({ type: short, arr2: list({ nDBId: int, nTime: int, nMatNum: short }) }) },
  },
  NET_COMM_EQUIPMENTFORGEBEGIN: {
    request: [user, city, short('material'), short('num')],
    reply: { nCity: int, nResult: short, nDBId: int, nMaterial: short, nDelay: int, nNum: short },
  },
  NET_COMM_EQUIPMENTFORGECOMPLETE: { request: ofJob, reply: { nCity: int, nResult: short, nDBId: int, nDelay: int } },
  NET_COMM_EQUIPMENTFORGESPEEDUP_IRON: {
    request: [...ofJob, short('nPropId')],
    reply: { nCity: int, nResult: short, nProp: short, nDBId: int, nDelay: int },
  },
  NET_COMM_EQUIPMENTFORGECANCEL: { request: ofJob, reply: { nCity: int, nResult: short, nDBId: int } },
});

export default material;
declare module '../../net/messages' { interface Messages { material: typeof material } }
