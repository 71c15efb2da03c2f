import { city, int, list, messages, moment, short, user } from '../../net/messages';

const outside = messages({
  NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS: {
    asks: true, request: [user, city],
    reply: { nCityId: int, arr: list({ nDBId: int, nBuildingId: short, nHarvestTime: moment }, 'nNum') },
  },
  NET_COMM_RESOURCECOLLECT_APPOINT: {
    request: [user, city, int('buidId')],
    reply: { nResult: short, cityId: int, nBuildingId: short, nHarvestTime: moment },
  },
  NET_COMM_RESOURCECOLLECT_ALL: {
    request: [user, city, short('arr'), [int('buidId')]],
    reply: { nResult: short, harvestTime: moment, nCityId: int, arr: list(short, 'nNum') },
  },
});

export default outside;
declare module '../../net/messages' { interface Messages { outside: typeof outside } }
