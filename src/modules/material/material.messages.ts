import { city, int, list, messages, short, user } from '../../net/messages';

const ofJob = [user, city, int('job')] as const;

const material = messages({
  NET_COMM_EQUIPMENTFORGINGLIST: {
    request: [user, city],
    reply: { city: int, arr: list({ type: short, arr2: list({ nDBId: int, nTime: int, nMatNum: short }) }) },
  },
  NET_COMM_EQUIPMENTFORGEBEGIN: {
    request: [user, city, short('kind'), short('count')],
    reply: { nCity: int, nResult: short, nDBId: int, nMaterial: short, nDelay: int, nNum: short },
  },
  NET_COMM_EQUIPMENTFORGECOMPLETE: { request: ofJob, reply: { nCity: int, nResult: short, nDBId: int, nDelay: int } },
  NET_COMM_EQUIPMENTFORGESPEEDUP_IRON: {
    request: [...ofJob, short('item')],
    reply: { nCity: int, nResult: short, nProp: short, nDBId: int, nDelay: int },
  },
  NET_COMM_EQUIPMENTFORGECANCEL: { request: ofJob, reply: { nCity: int, nResult: short, nDBId: int } },
});

export default material;
declare module '../../net/messages' { interface Messages { material: typeof material } }
