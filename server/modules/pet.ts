import type { Answers } from '../answers.ts';
import { generalsOf } from '../estate.ts';

/** Every third general has a pet. */
export default {
  NET_COMM_PET_INFO: (player, [, city]) => ({
    nCityId: city,
    arr: generalsOf(player).filter(({ nCity }, i) => nCity === city && i % 3 === 0).map(({ nId, nLevel }, i) => ({
      nPetId: 300000 + nId, nGenId: nId, nPetType: 1 + 3 * i, nLevel: 1 + Math.floor(nLevel / 10),
    })),
  }),
} satisfies Answers;
