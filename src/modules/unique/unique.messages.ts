import { city, int, list, messages, short, string, user } from '../../net/messages';

const unique = messages({
  NET_COMM_UNIQUE: { asks: true, request: [user], reply: { arr: list({ nId: int, nSkillType: short, nLv: short }, 'num') } },
  NET_COMM_UNIQUE_INFO: {
    asks: true, request: [user, city],
    reply: { nCityId: int, arr: list({ nSkillId: int, nGenId: int, nSkillType: short, nLevel: short }, 'nNum') },
  },
  NET_COMM_UNIQUE_UPGRADE: {
    request: [user, city, int('genId'), int('skillId')],
    reply: { nCityId: int, nGenId: int, nSkillId: int, nResult: short },
  },
  NET_COMM_UNIQUE_TIEOFF: {
    request: [user, city, int('genId'), int('skillId'), string('password')],
    reply: { nCityId: int, nGenId: int, nSkillId: int, nNewSkillid: int, nResult: short },
  },
  NET_COMM_UNIQUE_TIEUP: {
    request: [user, city, int('genId'), int('skillId')],
    reply: { nCityId: int, nGenId: int, nNewSkillId: int, nSkillId: int, nResult: short },
  },
});

export default unique;
declare module '../../net/messages' { interface Messages { unique: typeof unique } }
