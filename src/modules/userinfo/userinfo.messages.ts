import { city, double, int, list, messages, moment, short, string, user } from '../../net/messages';

const result = { nResult: short };

const userinfo = messages({
  NET_COMM_BASEINFO: { asks: true, request: [user], reply: { nMark: double, nRanking: int } },
  NET_COMM_CITYINFO: {
    asks: true, request: [user],
    reply: {
      arrayCity: list({
        nCityId: int, nTerra: short, nPopulatSpare: int, nCatellanId: int, strName: string, strLordsName: string, nKind: short,
      }, 'number'),
    },
  },
  NET_COMM_MONEYINFO: { asks: true, request: [user], reply: { nMoney: int, nPresent: int, nIosMoney: int, nAndroidMoney: int } },
  NET_COMM_LASTMARK: { asks: true, request: [user], reply: { nReputeMonth: double, nReputeDay: double, nScore: int } },
  NET_COMM_TOTALINFO: { asks: true, request: [user], reply: { nPopTotal: int, nGenTotal: short } },
  NET_COMM_NPCFLAG: { asks: true, request: [user], reply: { nRest: short, nAmount: short } },

  NET_COMM_CITYRENAME: { request: [user, city, string('name')], reply: { nCityId: int, strName: string, nResult: short } },
  NET_COMM_CITYDESTROY: {
    request: [user, city, int('destroyId'), string('password')],
    reply: { nCityId: int, nDestroyId: int, nResult: short },
  },
  NET_COMM_CITYMOVE: {
    request: [user, city, short('xPos'), short('yPos'), short('propType')],
    reply: { nCityId: int, nTarX: short, nTarY: short, nTerra: short, nPropType: short, nResult: short },
  },
  NET_COMM_PROPUSE_SETMAINCITY: { request: [user, city], reply: { nCityId: int, nResult: short } },
  NET_COMM_CONTRIBUTE: { request: [user, int('id'), short('count')], reply: result },
  NET_COMM_RESADDINFO: {
    asks: true, request: [user, city],
    reply: {
      cityId: int,
      nRice: int, nWood: int, nIron: int,
      nTerraRice: int, nTerraWood: int, nTerraIron: int,
      nBuildRice: int, nBuildWood: int, nBuildIron: int,
      nSciRice: int, nSciWood: int, nSciIron: int,
      nPropRice: int, nPropWood: int, nPropIron: int,
      nAlliRice: int, nAlliWood: int, nAlliIron: int,
      nOnlineRice: int, nOnlineWood: int, nOnlineIron: int,
      nRiceOutput: int, nWoodOutput: int, nIronOutput: int,
      nArmRiceConsume: int, nPeopleRiceConsume: int,
    },
  },

  NET_COMM_CHANGEUSERHEAD: { request: [user, short('pic'), short('sex')], reply: { nResult: short, nPic: short, nSex: short } },
  NET_COMM_PLAYERRENAME: { request: [user, string('name')], reply: { strName: string, nResult: short } },
  NET_COMM_USER_CONFIG: { request: [user, short('adjutant')], reply: result },
  NET_COMM_USERINSPIRE: { request: [user, short('war'), short('inspire')], reply: { nResult: short, warType: short } },

  NET_COMM_WELFARE_NEWERCARD: { request: [user, string('code')], reply: short },
  NET_COMM_WELFARE_COMMEND: { request: [user], reply: short },
  NET_COMM_WELFARE_TIECOMMEND: { request: [user, string('code')], reply: short },
  NET_COMM_LEFTCOMMENDCODE: { asks: true, request: [user], reply: { nArg0: short } },

  NET_COMM_REDNAME_NOTICE: { asks: true, request: [user], reply: { nEnd: moment } },
  NET_COMM_REDNAME_STATUS: { asks: true, request: [user], reply: { nTimes: short, tmpTime: moment } },
});

export default userinfo;
declare module '../../net/messages' { interface Messages { userinfo: typeof userinfo } }
