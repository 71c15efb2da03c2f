import { city, float, int, list, messages, short, string, user } from '../../net/messages';

const horse = messages({
  NET_COMM_HORSEINFO: {
    request: [user],
    reply: {
      arr: list({
        nId: int, nGenId: int, nType: short, strName: string, nLevel: short,
        fPower: float, fForce: float, fWit: float, fCommand: float, fQuick: float,
        nUpTime: int, nState: short, bUpgrade: short, nWaterTime: int, nPos: short,
      }),
    },
  },
  NET_COMM_HORSEMARKET_LIST: {
    request: [user, city],
    reply: { cityId: int, arr: list({ nWineId: int, nType: short, nStatus: short, time: int }), freeNum: short },
  },
  NET_COMM_HORSEMARKET_EMPLOY: { request: [user, city, int('offer')], reply: { nCity: int, nId: int, nType: short, nWater: int, nResult: short } },
  NET_COMM_HORSEMARKET_PROPREFRESH: { request: [user, city, short('item')], reply: { nCityId: int, nPropId: short, nResult: short } },
  NET_COMM_HORSE_UPGRADE: { request: [user, city, int('horse')], reply: { nCityId: int, nId: int, nResult: short, nDelay: int } },
  NET_COMM_HORSE_UPCOMPLETE: { request: [user, int('horse')], reply: { nId: int, nResult: short, nDelay: int, nData: int } },
  NET_COMM_HORSE_SPEEDUP: {
    request: [user, int('horse'), short('item'), short('count')],
    reply: { nId: int, nProp: short, nNum: short, nResult: short, nDelay: int },
  },
  NET_COMM_HORSE_RENAME: { request: [user, int('horse'), string('name')], reply: { nId: int, strName: string, nProp: short, nResult: short } },
  NET_COMM_HORSE_DROP: { request: [user, int('horse'), string('lock password')], reply: { nId: int, nResult: short } },
  NET_COMM_HORSE_TIEUP: {
    request: [user, city, int('horse'), int('general'), short('position')],
    reply: { nCityId: int, nHorseId: int, nGeneralId: int, nResult: short, nPos: short },
  },
  NET_COMM_HORSE_TIEOFF: { request: [user, city, int('horse')], reply: { nHorseId: int, nResult: short } },
  NET_COMM_HORSE_DRINKWATER: { request: [user, int('horse'), short('item')], reply: { nId: int, nProp: short, nWater: int, nResult: short } },
  NET_COMM_HORSE_MATCH: {
    request: [user, city, int('general'), short('0')],
    reply: {
      nSrcCityId: int, strSrcCityName: string, nTarCityId: int, strTarCityName: string, nGenId: int,
      nDelay: int, nDBid: int, nCostRice: int, nResult: short,
    },
  },
});

export default horse;
declare module '../../net/messages' { interface Messages { horse: typeof horse } }
