import { list, messages, short, user } from '../../net/messages';

const set = { nResult: short, nKind: short, nPos: short, nStoneType: short };

const jewel = messages({
  NET_COMM_ATTR_STONE_INFO: {
    asks: true, request: [user],
    reply: { arr: list({ nKind: short, arr2: list({ nStoneType: short, nPos: short }, 'nStoneNum') }) },
  },
  NET_COMM_ATTR_STONE_MERGE: {
    request: [user, short('type'), short('num')],
    reply: { nResult: short, nStoneType: short, nNum: short, nNewStoneType: short },
  },
  NET_COMM_ATTR_STONE_TAKEON: { request: [user, short('kind'), short('type'), short('pos')], reply: set },
  NET_COMM_ATTR_STONE_TAKEOFF: { request: [user, short('kind'), short('pos')], reply: set },
});

export default jewel;
declare module '../../net/messages' { interface Messages { jewel: typeof jewel } }
