import { city, float, int, list, messages, moment, short, string, user } from '../../net/messages';

const horse = messages({
  NET_COMM_HORSEINFO: {
    asks: true, request: [user],
    reply: {
      arr: list({
        nId: int, nGenId: int, nType: short, strName: string, nLevel: short,
        fPower: float, fForce: float, fWit: float, fCommand: float, fQuick: float,
        nUpTime: int, nState: short, bUpgrade: short, nWaterTime: moment, nPos: short,
      }),
    },
  },
  NET_COMM_HORSEMARKET_LIST: {
    asks: true, request: [user, city],
    reply: { cityId: int, arr: list({ nWineId: int, nType: short, nStatus: short, time: moment }), freeNum: short },
  },
  NET_COMM_HORSEMARKET_EMPLOY: { request: [user, city, int('id')], reply: { nCity: int, nId: int, nType: short, nWater: moment, nResult: short } },
  NET_COMM_HORSEMARKET_PROPREFRESH: { request: [user, city, short('prop')], reply: { nCityId: int, nPropId: short, nResult: short } },
  NET_COMM_HORSE_UPGRADE: { request: [user, city, int('id')], reply: { nCityId: int, nId: int, nResult: short, nDelay: int } },
  NET_COMM_HORSE_UPCOMPLETE: { request: [user, int('id')], reply: { nId: int, nResult: short, nDelay: int, nData: int } },
  NET_COMM_HORSE_SPEEDUP: {
    request: [user, int('id'), short('prop'), short('num')],
    reply: { nId: int, nProp: short, nNum: short, nResult: short, nDelay: int },
  },
  NET_COMM_HORSE_RENAME: { request: [user, int('id'), string('name')], reply: { nId: int, strName: string, nProp: short, nResult: short } },
  NET_COMM_HORSE_DROP: { request: [user, int('horseId'), string('password')], reply: { nId: int, nResult: short } },
  NET_COMM_HORSE_TIEUP: {
    request: [user, city, int('horseId'), int('genId'), short('pos')],
    reply: { nCityId: int, nHorseId: int, nGeneralId: int, nResult: short, nPos: short },
  },
  NET_COMM_HORSE_TIEOFF: { request: [user, city, int('id')], reply: { nHorseId: int, nResult: short } },
  NET_COMM_HORSE_DRINKWATER: { request: [user, int('horseId'), short('prop')], reply: { nId: int, nProp: short, nWater: int, nResult: short } },
  NET_COMM_HORSE_MATCH: {
    request: [user, city, int('genId'), short('0')],
    reply: {
      nSrcCityId: int, strSrcCityName: string, nTarCityId: int, strTarCityName: string, nGenId: int,
      nDelay: int, nDBid: int, nCostRice: int, nResult: short,
    },
  },
});

export default horse;
declare module '../../net/messages' { interface Messages { horse: typeof horse } }
