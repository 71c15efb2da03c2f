import { city, int, list, messages, moment, short, string, user } from '../../net/messages';

const ofCart = [user, int('escortId')] as const;
const bought = { request: [user], reply: { nResult: short, nProp: short, nPnum: short } } as const;

const escort = messages({
  NET_COMM_TRANSPORT_GOOD: {
    request: [user, city, short('myPic'), short('ids'), [int('general')]],
    reply: { nResult: short, nCity: int, nPic: short, arr: list(int), nTransportID: int, nEndTime: moment, nTotalAttr: int },
  },
  NET_COMM_TRANSPORT_GOOD_FINISH_NOTIFY: { reply: int },
  NET_COMM_TRANSPORT_GOOD_SELF_INFO: {
    asks: true, request: ofCart,
    reply: {
      nTransportID: int, nLevel: short, nResType: short, nResNum: int, nProp: short, nTotalAttr: int, nScore: short, nSoul: short,
      arr: list({ nNickName: string, nRobResNum: int, nRobProp: short }, 'nRobedNum'),
    },
  },
  NET_COMM_TRANSPORT_GOOD_OTHER_INFO: {
    asks: true, request: ofCart,
    reply: { nTransportID: int, nNickName: string, nLevel: short, nResType: short, nRobResNum: int, nTotalAttr: int, nRobedNum: short },
  },
  NET_COMM_TRANSPORT_GOOD_LIST_INFO: {
    asks: true, request: [user],
    reply: {
      nTransportGoodNum: short, nTransportGoodAddNum: short, nTransportGoodRobNum: short, nTransportGoodAddRobNum: short,
      arr1: list({ nTransportID: int, strNickName: string, nIsSelf: short, nEndTime: moment, nPic: short, nRobedNum: short, nRobedByUser: short, nTotalAttr: int, nIsNpc: short }),
      arr2: list({ strMsg: string }),
    },
  },
  NET_COMM_TRANSPORT_GOOD_ROB: {
    request: [...ofCart, city, short('ids'), [int('general')]],
    reply: { nResult: short, nTransportID: int, nCity: int, arr: list(int), nResType: short, nResNum: int, nProp: short, nScore: short, nSoul: short, nGtype: short },
  },
  NET_COMM_TRANSPORT_GOOD_ROBED_NOTIFY: { reply: { nTransportID: int, strNickName: string, nResType: short, nResNum: int, nProp: short } },
  NET_COMM_TRANSPORT_GOOD_ADD: bought,
  NET_COMM_TRANSPORT_GOOD_ROB_ADD: bought,
  NET_COMM_TRANSPORT_GOOD_ENCOURAGE: {
    request: ofCart,
    reply: {
      nResult: short, nTransportID: int, nCity: int, nResType: short, nResNum: int, nProp: short, nScore: short, nSoul: short,
      arr: list({ nNickName: string, nRobResNum: int, nProp: short }, 'nRobedNum'),
    },
  },
  NET_COMM_TRANSPORT_GOOD_LEAVE: { request: [user] },
  NET_COMM_TRANSPORT_GOOD_NOTIFY: { reply: { nTransportID: int, strNickName: string, nEndTime: moment, nPic: short, nTotalAttr: int, nIsNpc: short } },
  NET_COMM_TRANSPORT_GOOD_EVENT_NOTIFY: { reply: { strMsg: string } },
});

export default escort;
declare module '../../net/messages' { interface Messages { escort: typeof escort } }
