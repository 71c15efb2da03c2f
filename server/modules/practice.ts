import type { Answers } from '../answers.ts';
import { generalsOf, left } from '../estate.ts';
import { now, perPlayer } from '../player.ts';

/** The first general is in seclusion for hours. */
const secluded = perPlayer(() => ({ end: now() + 6 * 3600 }));

export default {
  NET_COMM_PRACTICE_INFO: (player, [, city]) => ({
    nCityId: city,
    arr: generalsOf(player).map((general, i) => ({ ...general, i })).filter(({ nCity }) => nCity === city).map(({ nId, nLevel, i }) => ({
      nGid: nId, nLevel: Math.max(Math.floor((nLevel - 20) / 5), 0), nPropNum: 10, nCuitiNum: 2, nStatus: i ? 0 : 1, nDelay: i ? 0 : left(secluded(player).end),
      ...(nLevel >= 35 && { nPower: 12, nForce: 8 }),
    })),
  }),
} satisfies Answers;
