import { city, int, list, messages, short, string, user } from '../../net/messages';

const entrant = { strName: string, nType: short, nArms: int };

const compete = messages({
  NET_COMM_COMPETE_JOIN: {
    request: [user, city, short('gens'), [int('general')], short('inspire'), int('secondCityId')],
    reply: { nResult: short, nCity: int, arrGen: list(int), arrCompete: list(entrant), nSecondCity: int },
  },
  NET_COMM_COMPETE_OTHER_NEW: { reply: entrant },
  NET_COMM_COMPETE_OTHER_LEAVE: { reply: string },
  /** Who fights, in the order of the tree; an empty name for an empty place. */
  NET_COMM_COMPETE_TEAM: { reply: { info: list(string) } },
  /** Who goes on from the round that is being fought. */
  NET_COMM_COMPETE_SETOVER: { reply: { info: list({ strName: string, nArms: int }) } },
  NET_COMM_COMPETE_RANKING: { reply: { arr: list({ nRank: short, strName: string, nMark: short }) } },
  NET_COMM_COMPETE_NOTOPEN: { reply: {} },
  NET_COMM_COMPETE_SEE: { request: [user], reply: { nResult: short, arrCompete: list(entrant) } },
  NET_COMM_COMPETE_SEELEAVE: { request: [user], reply: short },
  /** Comes unasked when somebody else takes the player's place. */
  NET_COMM_COMPETE_LEAVE: { request: [user], reply: { result: short, reason: short } },
  NET_COMM_COMPETE_SUPPLY: { reply: { strName: string, nArms: int } },
  NET_COMM_COMPETE_OWNERSUPPLY: { request: [user], reply: { arr: list({ nGenID: int, nArmNum: int }) } },
});

export default compete;
declare module '../../net/messages' { interface Messages { compete: typeof compete } }
