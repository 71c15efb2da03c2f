import { city, int, list, messages, short, string, user } from '../../net/messages';

const shop = messages({
  NET_COMM_SHOPBUYPROP: {
    request: [user, short('type'), int('num'), short('paytype'), string('password')],
    reply: { nType: short, nNum: int, nPayType: short, nMoney: int, nResult: short },
  },
  NET_COMM_SHOPEXCHANGEPROP: { request: [user, short('type'), int('num'), string('password')], reply: { nType: short, nNum: int, nMoney: int, nResult: short } },
  // The server gives these without being asked.
  NET_COMM_SHOPBUYEQUIPMENT: { reply: { nType: short, nPayType: short, nMoney: int, nResult: short, arrId: list(int) } },
  NET_COMM_SHOPEXCHANGEEQUIPMENT: { reply: { nType: short, nMoney: int, nResult: short, arrId: list(int) } },
  NET_COMM_UNIQUE_BUY: { answers: 'NET_COMM_SHOPBUYPROP', reply: { nType: short, nPayType: short, nMoney: int, nResult: short, nArr: list(int) } },

  // The markets of defeated forces.
  NET_COMM_NPCSHOP_ITEM: { asks: true, request: [user, short('type'), short('level')], reply: { nResult: short, nType: short, nLv: short, arrItem: list(short) } },
  NET_COMM_NPCSHOP_BUY: {
    request: [user, short('type'), short('level'), city, short('prop'), short('pay')],
    reply: { nResult: short, nType: short, nLv: short, nCity: int, nProp: short, nPay: short, nId: int },
  },
});

export default shop;
declare module '../../net/messages' { interface Messages { shop: typeof shop } }
