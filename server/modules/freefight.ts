import type { Answers } from '../answers.ts';

export default {
  NET_COMM_USER_PET_SKILL_INFO: () => ({ arr: [{ nSkillType: 7501, nSkillLevel: 3 }, { nSkillType: 7504, nSkillLevel: 1 }] }),
} satisfies Answers;
