import { city, int, list, messages, short, user } from '../../net/messages';

const freefight = messages({
  NET_COMM_USER_PET_SKILL_INFO: { request: [user], reply: { arr: list({ nSkillType: short, nSkillLevel: short }) } },
  NET_COMM_USER_PET_SKILL_ACTIVE: { request: [user, city, short('type')], reply: { nResult: short, nSkillType: short, nSkillLevel: short } },
  NET_COMM_USER_PET_SKILL_UPGRADE: {
    request: [user, city, short('type')],
    reply: { nResult: short, nSkillType: short, nSkillLevel: short, nWarSoul: int, nScore: int },
  },
});

export default freefight;
declare module '../../net/messages' { interface Messages { freefight: typeof freefight } }
