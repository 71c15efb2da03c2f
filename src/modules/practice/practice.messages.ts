import { city, double, float, int, list, messages, short, user } from '../../net/messages';

const practice = messages({
  NET_COMM_PRACTICE_INFO: {
    request: [user, city],
    reply: {
      nCityId: int,
      arr: list({
        nGid: int, nLevel: short, nStatus: short, nDelay: double, nPropNum: short, nCuitiNum: int,
        nPower: float, nForce: float, nWit: float, nCommand: float, nSpeed: float,
      }, 'num'),
    },
  },
});

export default practice;
declare module '../../net/messages' { interface Messages { practice: typeof practice } }
