import { double, int, list, messages, short, string, user } from '../../net/messages';

const talents = list({ nSkillId: int, nSkill: short, nLv: short, nDelay: int });

/** What all cities of the player have, a record for each. */
const browse = messages({
  NET_COMM_BROWSE_RESOURCE: { asks: true, request: [user], reply: { arr: list({ nCityId: int, nGold: double, nRice: double, nWood: double, nIron: double, nLoyal: int, nPopulation: int, nMaxResource: double }) } },
  NET_COMM_BROWSE_ARMQUEUE: { asks: true, request: [user], reply: { arr: list({ nCityId: int, arrQueue: list({ nId: int, nArmType: short, nArmsNum: int, nDelay: int }) }) } },
  NET_COMM_BROWSE_BUILDING: { asks: true, request: [user], reply: { arr: list({ nCityId: int, nTeam: short, arrBuilding: list({ nDBId: int, nType: short, nLevel: short, nDelay: int }) }) } },
  NET_COMM_BROWSE_GENERAL: {
    asks: true, request: [user],
    reply: { arr: list({ nCityId: int, arrGeneral: list({ nId: int, nType: short, strName: string, nLevel: short, nArmType: short, nArmsNum: int, nState: short, nIsUpgrade: short }) }) },
  },
  NET_COMM_BROWSE_HORSE: {
    asks: true, request: [user],
    reply: { arr: list({ nCityId: int, arrHorse: list({ nId: int, nType: short, strName: string, strGenName: string, nLevel: short, nState: short, nUpTime: int, nWaterTime: int }) }) },
  },
  NET_COMM_BROWSE_ARMY: { asks: true, request: [user], reply: { arr: list({ nCityId: int, arrArmy: list({ nType: short, nNumber: int, nFree: int }) }) } },
  // The same but for the width of the experience.
  NET_COMM_BROWSE_PET: { asks: true, request: [user], reply: { arr: list({ nCityId: int, arrSkill: list({ genName: string, genId: int, genType: short, genExp: int, arrSkills: talents }) }) } },
  NET_COMM_BROWSE_SKILL: { asks: true, request: [user], reply: { arr: list({ nCityId: int, arrSkill: list({ genName: string, genId: int, genType: short, genExp: double, arrSkills: talents }) }) } },
});

export default browse;
declare module '../../net/messages' { interface Messages { browse: typeof browse } }
