import { city, int, list, messages, moment, short, string, user, type Fields } from '../../net/messages';

const piece = {
  nId: int, nType: short, nEnduring: short, nDurMax: short, nLv: short, nForce: int, nWit: int, nPower: int, nCommand: int, nQuick: int, nCombine: short, nHoleNum: short, nStoreArr: list(short),
} satisfies Fields;
const { nId, nHoleNum, nStoreArr, ...traits } = piece;
const password = [string('password'), short('0'), short('0')] as const;

const trade = messages({
  NET_COMM_TRADE_EQUIP_LIST: {
    asks: true, request: [user, city, short('page')],
    reply: { pageNum: short, pageId: short, arr: list({ nId, nMoney: int, ...traits, nHoleNum, nStoreArr, nTime: moment, nUserId: int }) },
  },
  NET_COMM_TRADE_EQUIP_BUY: { request: [user, city, int('order'), ...password], reply: { ...piece, nMoney: int, nResult: short, nAndroid: short } },
  NET_COMM_TRADE_EQUIP_ORDER: { request: [user, city, int('equip'), short('type'), int('money'), ...password], reply: { nId: int, nType: short, nResult: short } },
  NET_COMM_TRADE_EQUIP_CHECKORDER: { asks: true, request: [user, city], reply: { arr: list({ nId, nMoney: int, ...traits, nTime: moment, nHoleNum, nStoreArr }) } },
  NET_COMM_TRADE_EQUIP_CANCEL: { request: [user, city, int('order')], reply: { ...piece, nResult: short, bNotice: short } },

  NET_COMM_TRADE_RESOURCE_LIST: {
    asks: true, request: [user, city, short('page')],
    reply: { pageNum: short, pageId: short, arr: list({ nId: int, nMoney: short, nType: short, nNum: int, nTime: moment, nUserId: int }) },
  },
  NET_COMM_TRADE_RESOURCE_SELL: { request: [user, city, int('order'), ...password], reply: { nCity: int, nType: short, nNum: int, nMoney: short, nResult: short } },
  NET_COMM_TRADE_RESOURCE_ORDER: { request: [user, city, short('type'), int('num'), short('price'), ...password], reply: { nMoney: short, nResult: short } },
  NET_COMM_TRADE_RESOURCE_CHECKORDER: { asks: true, request: [user, city], reply: { arr: list({ nId: int, nMoney: short, nType: short, nNum: int, nTime: moment }) } },
  NET_COMM_TRADE_RESOURCE_CANCEL: { request: [user, city, int('order')], reply: { nMoney: short, nResult: short, bNotice: short } },

  NET_COMM_PROP_TRADE_INFO: {
    asks: true, request: [user, city, short('page')],
    reply: { nTotalPage: short, nPage: short, arr: list({ nID: int, nMoney: int, nPtype: short, nNum: short, nStartTime: moment, nOwner: int, nKind: short, nLevel: short }) },
  },
  NET_COMM_PROP_BUY_TRADE: {
    request: [user, city, int('order'), ...password],
    reply: { nPtype: short, nNum: short, nMoney: int, nResult: short, nKind: short, nPropID: int, nLevel: short },
  },
  NET_COMM_PROP_SELL_TRADE: {
    request: [user, city, short('nType'), short('num'), int('money'), ...password, short('nKind'), int('nPropID')],
    reply: { nPtype: short, nNum: short, nResult: short, nKind: short, nPropID: int },
  },
  NET_COMM_PROP_SELF_TRADE_LIST: { asks: true, request: [user, city], reply: { arr: list({ nID: int, nMoney: int, nPtype: short, nNum: short, nTime: moment, nKind: short, nLevel: short }) } },
  NET_COMM_PROP_SELL_CANCEL: {
    request: [user, city, int('order')],
    reply: { nPtype: short, nNum: short, nResult: short, nNotice: short, nKind: short, nPropID: int, nLevel: short },
  },

  NET_COMM_PROP_MAIL_SEND: { request: [user, short('nType'), string('name'), string('password')], reply: { nResult: short, nPtype: short, nPropNum: short } },
  NET_COMM_HORSE_MAIL_SEND: { request: [user, int('nPropID'), string('name'), string('password')], reply: { nResult: short, nHorseid: int, nPropNum: short } },
  NET_COMM_HORSE_MAIL_RECEIVED: { reply: { nId: int, nType: short, nLv: short } },
});

export default trade;
declare module '../../net/messages' { interface Messages { trade: typeof trade } }
