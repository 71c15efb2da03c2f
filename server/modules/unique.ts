import { rules } from '../../data/rules/index.ts';
import { ConstantGlobal } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { find, generalsOf, nextId, uniqueIds } from '../estate.ts';
import { perPlayer } from '../player.ts';

const held = perPlayer(() => [3, 9, 15].map((nSkillType) => ({ nId: nextId(), nSkillType, nLv: 2 })));

export default {
  /** Everybody has the two that he was born with. */
  NET_COMM_UNIQUE_INFO: (player, [, city]) => ({
    nCityId: city,
    arr: generalsOf(player).filter(({ nCity }) => nCity === city).flatMap((general) => {
      const { nAttackSkill, nKillSkill } = find(rules.general_condition, 'nID', general.nType)!;
      return [nAttackSkill, nKillSkill].map((type, i) => ({
        nSkillId: uniqueIds(general)[i], nGenId: general.nId, nSkillType: type - ConstantGlobal.UNIQUE_REVISE, nLevel: 1 + Math.floor(general.nLevel / 10),
      }));
    }),
  }),
  NET_COMM_UNIQUE: (player) => ({ arr: held(player) }),
} satisfies Answers;
