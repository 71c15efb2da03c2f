import type { Answers } from '../answers.ts';
import { generalsOf } from '../estate.ts';

export default {
  NET_COMM_VEIN_INFO: (player, [, city]) => ({
    arr: generalsOf(player).filter(({ nCity, nLevel }) => nCity === city && nLevel >= 30).map(({ nId, nLevel }) => ({ gen: nId, vein: nLevel - 25, war: nLevel - 23 })),
  }),
} satisfies Answers;
