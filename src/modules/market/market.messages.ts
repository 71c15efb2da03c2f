import { city, int, messages, short, string, user } from '../../net/messages';

const market = messages({
  NET_COMM_MARKETBUY: {
    request: [user, city, int('nRice'), int('nWood'), int('nIron'), int('nGold'), string('password')],
    reply: { nCityId: int, nMoney: int, nResult: short, nPayType: short },
  },
  NET_COMM_MARKETSELL: { request: [user, city, int('nRice'), int('nWood'), int('nIron'), string('password')], reply: { nCityId: int, nResult: short } },
});

export default market;
declare module '../../net/messages' { interface Messages { market: typeof market } }
