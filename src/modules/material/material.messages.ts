import { city, int, list, messages, short, user } from '../../net/messages';

const material = messages({
  NET_COMM_EQUIPMENTFORGINGLIST: {
    request: [user, city],
    reply: { city: int, arr: list({ type: short, arr2: list({ nDBId: int, nTime: int, nMatNum: short }) }) },
  },
});

export default material;
declare module '../../net/messages' { interface Messages { material: typeof material } }
