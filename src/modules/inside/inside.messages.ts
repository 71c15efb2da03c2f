import { city, double, int, list, messages, short, string, user } from '../../net/messages';

const work = { nCityId: int, nDBId: int, nBuildingId: short, nResult: short, nDelay: int };

const inside = messages({
  NET_COMM_BUILDINGINFO: {
    asks: true, request: [user, city],
    reply: { cityId: int, arrayBuilding: list({ nDBId: int, nBuildingId: short, nType: short, nLevel: short, nstate: short, nDelay: int }) },
  },
  NET_COMM_SOURCEINFO: {
    asks: true, request: [user, city],
    reply: {
      cityId: int, nGold: double, nRice: double, nWood: double, nIron: double,
      nGoldOutput: int, nRiceOutput: int, nWoodOutput: int, nIronOutput: int, nPopulation: int, nPopulatSpare: int, nLoyal: int,
    },
  },
  NET_COMM_NEWBUILDING: {
    request: [user, city, short('landId'), short('type')],
    reply: { nCityId: int, nDBId: int, nBuildingId: short, nType: short, nDelay: int },
  },
  NET_COMM_UPGRADEBUILDING: { request: [user, city, int('nDBId')], reply: work },
  NET_COMM_UPGRADCOMPLETE: { request: [user, city, int('nDBId')], reply: work },
  NET_COMM_BUILTSPEEDUP: {
    request: [user, city, int('nDBId'), int('nPropId'), short('nNum')],
    reply: { nCityId: int, nDBId: int, nBuildingId: short, nPropId: int, nNum: short, nDelay: int },
  },
  NET_COMM_BUILTCANCEL: { request: [user, city, int('nDBId')], reply: { nCityId: int, nDBId: int, nBuildingId: short } },
  NET_COMM_DISMANTLEBUILDING: {
    request: [user, city, int('nDBId'), string('password')],
    reply: { nCityId: int, nDBId: int, nBuildingId: short },
  },
  NET_COMM_BUILDING_EXCHANGE: {
    request: [user, city, int('nDBId'), short('nPose')],
    reply: { nCityId: int, nDBId: int, nBuildingId: short, nResult: short },
  },
  NET_COMM_BUILDING_PET_ALTAR_INFO: {
    asks: true, request: [user],
    reply: { arr: list({ nCity: int, nType: short, nLevel: short, nDBId: int, nStatus: short }) },
  },
});

export default inside;
declare module '../../net/messages' { interface Messages { inside: typeof inside } }
