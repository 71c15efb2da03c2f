/*
 * Describes the skill commands exchanged with the server: what goes into a request and which
 * fields its reply holds. The finished table is also merged into the shared Messages interface, so
 * that code typed by that interface knows these commands and their fields.
 */
import { city, double, int, list, messages, short, string, user } from '../../net/messages';

/**
 * Shared by the requests for upgrade, tie-off and take-off; tie-off spreads it and appends a
 * password. The const assertion keeps it a tuple, so the type of each place survives the spread.
 */
const ofSkill = [user, city, int('genId'), int('skillId')] as const;

const skill = messages({
  NET_COMM_SKILL_INFO: {
    asks: true, request: [user, city],
    reply: { nCityId: int, arr: list({ nSkillId: int, nGenId: int, nSkillType: short, nLevel: short, nDelay: int, nPos: short }, 'nNum') },
  },
  NET_COMM_SKILL_TIEUP: {
    request: [user, city, int('genId'), short('propType'), short('pos')],
    reply: { nCityId: int, nGenId: int, nSkillId: int, nPorpType: short, nResult: short, nPos: short },
  },
  NET_COMM_SKILL_UPGRADE: { request: ofSkill, reply: { nCityId: int, nGenId: int, nSkillId: int, nExp: double, nDelay: int, nResult: short } },
  NET_COMM_SKILL_TIEOFF: { request: [...ofSkill, string('password')], reply: { nCityId: int, nGenId: int, nSkillId: int, nResult: short } },
  NET_COMM_SKILL_TAKEOFF: { request: ofSkill, reply: { nCityId: int, nGenId: int, nSkillId: int, nSkillType: short } },
  NET_COMM_SKILL_UNCOLD: { request: [user, city], reply: { nCity: int, nResult: short } },
  NET_COMM_SKILLHOUSE_REFRESH: { request: [user, city], reply: { info: int, arr: list({ nId: int, nType: short, nKind: short }, 'num') } },
  NET_COMM_SKILLHOUSE_PROPREFRESH: { request: [user, city], reply: { nCityId: int, nResult: short } },
  NET_COMM_SKILLHOUSE_BUY: { request: [user, city, int('id')], reply: { nCityId: int, nType: short, nResult: short } },
});

export default skill;
declare module '../../net/messages' { interface Messages { skill: typeof skill } }
