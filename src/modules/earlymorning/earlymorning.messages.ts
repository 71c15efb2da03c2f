import { city, double, float, int, messages, short, string, user } from '../../net/messages';

const earlymorning = messages({
  NET_COMM_MORNING_EVENT_INFO: { asks: true, request: [user], reply: { nNum: short, nDelay: int, nWarCity: int, nWarNpc: short } },
  NET_COMM_MORNING_EVENT_REPORT: {
    request: [user, city],
    reply: { nResult: short, nCity: int, nEvent: short, nGold: int, nRice: int, nWood: int, nIron: int, nProp: short, nGen: short, nWarName: string },
  },
  NET_COMM_MORNING_EVENT_AWARD: {
    request: [user, city],
    reply: { nResult: short, nCity: int, nGold: double, nRice: double, nWood: double, nIron: double, nProp: short, nGen: short, nTradeCity: int, nReportId: int },
  },
  NET_COMM_EARLYMORNING_EVENT_WAR_SETUP: { request: [user, city, short('level')], reply: { nResult: short } },
  NET_COMM_EARLYMORNING_EVENT_WAR_START: { request: [user], reply: { nResult: short, nCity: int, nLevel: short } },
  NET_COMM_EARLYMORNING_EVENT_WAR_FINISH: {
    request: [user],
    reply: { nResult: short, nGold: float, nRice: float, nWood: float, nIron: float, nRepute: float, nExp: float, nWarNum: short },
  },
});

export default earlymorning;
declare module '../../net/messages' { interface Messages { earlymorning: typeof earlymorning } }
