import { city, int, list, messages, moment, short, user } from '../../net/messages';

const work = { nCityId: int, nType: short, nResult: short };

const science = messages({
  NET_COMM_SCIENCEINFO: {
    asks: true, request: [user],
    reply: { arrayScience: list({ nCityId: int, nType: short, nLevel: short, nState: short, nEndTime: moment }) },
  },
  NET_COMM_SCIENCEUPGRADE: { request: [user, city, short('nType')], reply: { ...work, nDelay: int } },
  NET_COMM_SCIENCEUPCOMPLETE: { request: [user, city, short('nType')], reply: { ...work, nDelay: int } },
  NET_COMM_SCIENCECANCEL: { request: [user, city, short('nType')], reply: work },
  NET_COMM_SCIENCESPEEDUP: {
    request: [user, city, short('nType'), int('nPropId'), short('nNum')],
    reply: { nCityId: int, nType: short, nPropId: int, nNum: short, nResult: short, nDelay: int },
  },
});

export default science;
declare module '../../net/messages' { interface Messages { science: typeof science } }
