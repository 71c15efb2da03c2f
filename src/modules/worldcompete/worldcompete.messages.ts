import { city, int, list, messages, short, string, user } from '../../net/messages';

const entrant = { strName: string, nType: short, nArms: int };
const ranking = { arr: list({ nRank: short, strName: string, nMark: short }) };

const worldcompete = messages({
  NET_COMM_WORLD_COMPETE_JOIN: {
    request: [user, city, short('gens'), [int('general')], short('prop'), int('secondCityId')],
    reply: { nResult: short, nCity: int, strServer: string, arrGen: list(int), arrCompete: list(entrant), secret: short, nSecondCity: int },
  },
  NET_COMM_WORLD_COMPETE_OTHER_NEW: { reply: entrant },
  NET_COMM_WORLD_COMPETE_OTHER_LEAVE: { reply: string },
  NET_COMM_WORLD_COMPETE_TEAM: { reply: { info: list(string) } },
  NET_COMM_WORLD_COMPETE_SETOVER: { reply: { info: list({ strName: string, nArms: int }) } },
  NET_COMM_WORLD_COMPETE_RANKING: { reply: ranking },
  NET_COMM_WORLD_COMPETE_RANK: { asks: true, request: [user], reply: ranking },
  NET_COMM_WORLD_COMPETE_NOTOPEN: { reply: {} },
  NET_COMM_WORLD_COMPETE_SEE: { request: [user], reply: { nResult: short, arrCompete: list(entrant) } },
  NET_COMM_WORLD_COMPETE_SEELEAVE: { request: [user], reply: short },
  NET_COMM_WORLD_COMPETE_LEAVE: { request: [user], reply: { result: short, reason: short } },
});

export default worldcompete;
declare module '../../net/messages' { interface Messages { worldcompete: typeof worldcompete } }
