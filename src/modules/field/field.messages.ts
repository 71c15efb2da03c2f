import { city, int, list, messages, short, string, user } from '../../net/messages';

const fighter = { strName: string, nType: short, nArms: int };

const field = messages({
  NET_COMM_FIELD_JOIN: {
    request: [user, city, short('gens'), [int], short('inspire'), int('secondCityId')],
    reply: { nResult: short, nCity: int, arrGen: list(int), arrField: list(fighter), nSecondCity: int },
  },
  NET_COMM_FIELD_SEE: { request: [user], reply: { nResult: short, arrField: list(fighter) } },
  /** Somebody else has come, or gone. */
  NET_COMM_FIELD_OTHERNEW: { reply: fighter },
  NET_COMM_FIELD_OTHERLEAVE: { reply: string },
  /** The legions are drawn. */
  NET_COMM_FIELD_TEAM: { reply: { arr: list({ strName: string, nSide: short }) } },
  NET_COMM_FIELD_ATTACK: { request: [user, string('name')], reply: short },
  /** A fight is over: what the attacker and the other have left, and the points that each has won on this field. */
  NET_COMM_FIELD_SOLDIERCHANGE: { reply: { strName1: string, nArms1: int, nMark1: short, strName2: string, nArms2: int, nMark2: short } },
  /** The contest is over. */
  NET_COMM_FIELD_RANKING: { reply: { arr: list({ nRank: short, strName: string, nMark: int }) } },
  /** Too few have come. */
  NET_COMM_FIELD_NOTOPEN: { reply: {} },
  NET_COMM_FIELD_SEELEAVE: { request: [user] },
  NET_COMM_FIELD_LEAVE: { request: [user], reply: { result: short, reason: short } },
});

export default field;
declare module '../../net/messages' { interface Messages { field: typeof field } }
