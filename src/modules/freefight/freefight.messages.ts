import { city, int, list, messages, short, string, user } from '../../net/messages';

const fighter = { nImage: short, strName: string, nArms: int, nSide: short };

const freefight = messages({
  /** `nIsWarch` is 1 for who only watches. */
  NET_COMM_FREEFIGHT_JOIN: {
    request: [user, city, short('nIsWarch'), short('gens'), [int], short('inspire'), int('secondCityId')],
    reply: { nResult: short, arrGen: list(int), nSecondCity: int },
  },
  NET_COMM_FREEFIGHT_LEAVE: { request: [user], reply: { nResult: short } },
  /** Everybody on the field. */
  NET_COMM_FREEFIGHT_INFO: { asks: true, request: [user], reply: { arrField: list(fighter) } },
  NET_COMM_FREEFIGHT_OTHER_JOIN: { reply: fighter },
  NET_COMM_FREEFIGHT_OTHER_LEAVE: { reply: { strName: string } },
  NET_COMM_FREEFIGHT_ATTACK: { request: [user, string('name')], reply: { nResult: short } },
  /** A fight is over: the attacker and the other, with the soldiers whom they have left. */
  NET_COMM_FREEFIGHT_RESULT: { reply: { strName1: string, nArms1: int, strName2: string, nArms2: int } },
  NET_COMM_FREEFIGHT_INVITE_SYS: { request: [user] },
  NET_COMM_FREEFIGHT_CHANGESIDE: { request: [user], reply: { nResult: short } },
  NET_COMM_OTHER_CHANGESIDE: { reply: { strName: string } },
  NET_COMM_TOURNAMENT_OWNERSUPPLY: { request: [user], reply: { arr: list({ nGenID: int, nArmNum: int }) } },
  NET_COMM_TOURNAMENT_OTHERSUPPLY: { reply: { strName: string, nArmNum: int } },
  /** The tournament is over. */
  NET_COMM_TOURNAMENT_RANKING: { reply: { arr: list({ nRank: short, strName: string, nMark: int, nTitle: short }) } },

  /** Who holds the titles of the last tournament. */
  NET_COMM_TOURNAMENT_RANK: { asks: true, request: [user], reply: { arr: list({ nRank: short, strName: string, nMark: int, nGen: short, nAward: short, nTitle: short }) } },
  NET_COMM_TOURNAMENT_RANK_PIC: { request: [user, short('nType')], reply: { nResult: short, nType: short } },
  NET_COMM_TOURNAMENT_RANK_AWARD: { request: [user, city, short('nTitle'), short('nRank')], reply: { nResult: short, nTitle: short, nGold: int } },

  NET_COMM_USER_PET_SKILL_INFO: { asks: true, request: [user], reply: { arr: list({ nSkillType: short, nSkillLevel: short }) } },
  NET_COMM_USER_PET_SKILL_ACTIVE: { request: [user, city, short('type')], reply: { nResult: short, nSkillType: short, nSkillLevel: short } },
  NET_COMM_USER_PET_SKILL_UPGRADE: {
    request: [user, city, short('type')],
    reply: { nResult: short, nSkillType: short, nSkillLevel: short, nWarSoul: int, nScore: int },
  },
});

export default freefight;
declare module '../../net/messages' { interface Messages { freefight: typeof freefight } }
