import type { Answers } from '../answers.ts';
import { generalsOf } from '../estate.ts';

/** Every second general knows a skill, the best know two. */
export default {
  NET_COMM_SKILL_INFO: (player, [, city]) => ({
    nCityId: city,
    arr: generalsOf(player).flatMap(({ nId, nCity, nLevel, nSkillHole }, i) => [0, 1].slice(0, i % 2 ? 0 : 1 + nSkillHole).map((nPos) => ({
      nSkillId: 200000 + 2 * nId + nPos, nGenId: nId, nSkillType: 1 + ((i + 7 * nPos) % 20), nLevel: 1 + Math.floor(nLevel / 8), nDelay: i ? 0 : 300, nPos, at: nCity,
    }))).filter(({ at }) => at === city),
  }),
} satisfies Answers;
