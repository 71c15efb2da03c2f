import { city, double, float, int, list, messages, short, user } from '../../net/messages';

const general = int('nGenId');
const begin = [user, city, general] as const;
const stand = { nGenId: int, nLevel: short, nStatus: short } as const;
/** What all his body temperings give him. */
const tempered = { nPower: float, nForce: float, nWit: float, nCommand: float, nSpeed: float } as const;

const hurry = {
  request: [user, city, general, int('prop'), short('num')],
  reply: { nCity: int, ...stand, nProp: int, nNum: short, nResult: short, nDelay: int },
} as const;
const end = { request: begin, reply: { nCityId: int, ...stand, nResult: short, nDelay: int, nExp: double } } as const;

const practice = messages({
  NET_COMM_PRACTICE_INFO: {
    asks: true, request: [user, city],
    reply: {
      nCityId: int,
      arr: list({ nGid: int, nLevel: short, nStatus: short, nDelay: double, nPropNum: short, nCuitiNum: int, ...tempered }, 'num'),
    },
  },
  NET_COMM_PRACTICE_UPGRADE_START: { request: begin, reply: { cityId: int, ...stand, nResult: short, nDelay: double } },
  NET_COMM_PRACTICE_UPGRADE_ACC: { request: hurry.request, reply: { ...hurry.reply, nDelay: double } },
  NET_COMM_PRACTICE_UPGRADE_FINISH: {
    request: [...begin, short('0')],
    reply: { nCityId: int, ...stand, nResult: short, nDelay: double, nExp: double, nCuitiNum: int, ...tempered },
  },
  NET_COMM_RESCUE_UPGRADE_START: { request: begin, reply: { cityId: int, ...stand, nResult: short, nDelay: short } },
  NET_COMM_RESCUE_UPGRADE_ACC: hurry,
  NET_COMM_RESCUE_UPGRADE_FINISH: end,
  NET_COMM_PRACTICE_RESCUE_BREACH: { request: begin, reply: { nCity: int, ...stand, nResult: short, nDelay: int, nCuitiNum: int, ...tempered } },
  NET_COMM_HEALING_UPGRADE_ACC: hurry,
  NET_COMM_HEALING_UPGRADE_FINISH: end,
  NET_COMM_PRACTICE_CUITI: { request: begin, reply: { nResult: short, nCityId: int, nGenId: int, nCuitiNum: int, ...tempered, nIsAwake: short } },
});

export default practice;
declare module '../../net/messages' { interface Messages { practice: typeof practice } }
