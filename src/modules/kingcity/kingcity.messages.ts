import { city, double, int, list, messages, moment, short, string, user } from '../../net/messages';

const miracle = { nResult: short, nCity: int, nKind: short };

const kingcity = messages({
  NET_COMM_KINGCITY_UPGRADE: { request: [user, city], reply: { nResult: short, nCity: int, nPtype: short, nPnum: short } },
  NET_COMM_KINGCITY_BUILD_INFO: {
    asks: true, request: [user, city],
    reply: { nFreeNum: short, nVipNum: short, strRefreshKind: string, arr: list({ nKind: short, nTaskNum: short }, 'num') },
  },
  NET_COMM_KINGCITY_BUILD_REFRESH: {
    request: [user, city, short('buildKind'), short('refreshKind'), short('1')],
    reply: { nResult: short, nCity: int, nKind: short, arr: list({ nAwardType: short, nAwardPos: short, nAwardId: int }, 'num') },
  },
  NET_COMM_KINGCITY_CREAT: {
    request: [user, city, short('xPos'), short('yPos'), string('strCityName'), short('arrGens'), [int('general')]],
    reply: {
      nWarid: int, nSrccity: int, nDestcity: int, nSrcCityName: string, nDestCityName: string,
      nRice: int, nGold: int, delay: int, nResult: short, arr: list(int, 'num'),
    },
  },

  NET_COMM_LORDS_CITY_INFO: {
    asks: true, request: [user, city],
    reply: { arr: list({ nXpos: short, nYpos: short, nCollectTime: moment, nPosType: short, strCityName: string }, 'num') },
  },
  NET_COMM_LORDS_CITY_COLLECT: {
    request: [user, city],
    reply: {
      nResult: short, nCity: int, nGold: double, nRice: double, nWood: double, nIron: double,
      arr: list({ nXpos: short, nYpos: short, nCollectTime: moment }, 'num'),
    },
  },
  NET_COMM_LORDS_CITY_UPDATE: {
    reply: {
      arr: list({
        nXpos: short, nYpos: short, nPosType: short, strCityUser: string, strCityName: string, nLordsUid: int, nLordsName: string,
        nCollectTime: moment, nLordsFlagName: string, nLordsFlagColor: short, nLordsFlagPic: short, nLordsArm: short,
      }, 'num'),
    },
  },
  NET_COMM_LORDS_CITY_RELIEVE: { request: [user, city], reply: { nResult: short, nCity: int, nPropType: short, nPropNum: short } },
  NET_COMM_LORDS_NPC_RELIEVE: { request: [user, short('nXpos'), short('nYpos')], reply: { nResult: short, nXpos: short, nYpos: short } },
  NET_COMM_LORDS_CITY_MOVE: {
    request: [user, short('nXpos'), short('nYpos'), short('nXposNew'), short('nYposNew')],
    reply: { nResult: short, xPos: short, yPos: short, xPosNew: short, yPosNew: short },
  },

  NET_COMM_MIRACLE_CITY_INFO: { asks: true, request: [user], reply: { arr: list({ nKind: short, nLevel: short, nCity: int }, 'nNum') } },
  NET_COMM_MIRACLE_CITY_CREATE: {
    request: [user, city, short('kind'), short('posX'), short('posY')],
    reply: { ...miracle, nXPos: short, nYPos: short, nPtype: short, nPnum: short, nMoney: int, nGold: double, nLevel: short },
  },
  NET_COMM_MIRACLE_CITY_UPGRADE: {
    request: [user, city, short('kind')],
    reply: { ...miracle, nPtype: short, nPnum: short, nMoney: int, nGold: double, nLevel: short },
  },
  NET_COMM_MIRACLE_CITY_MOVE: {
    request: [user, city, short('kind'), short('posX'), short('posY'), short('prop')],
    reply: { ...miracle, nXPos: short, nYPos: short, nProp: short },
  },
});

export default kingcity;
declare module '../../net/messages' { interface Messages { kingcity: typeof kingcity } }
