import type { Answers } from '../answers.ts';
import { generalsOf, left } from '../estate.ts';
import { now, perPlayer } from '../player.ts';

/** The old hands have practised for long, and the first general is in seclusion for hours. */
export const practiceOf = perPlayer((player) => generalsOf(player).map(({ nId, nLevel }, i) => ({
  nGid: nId, nLevel: Math.max(Math.floor((nLevel - 20) / 5), 0), nPropNum: 10, nCuitiNum: 2, nStatus: i ? 0 : 1, end: i ? 0 : now() + 6 * 3600,
  ...(nLevel >= 35 && { nPower: 12, nForce: 8 }),
})));

export default {
  NET_COMM_PRACTICE_INFO: (player, [, city]) => {
    const here = new Set(generalsOf(player).filter(({ nCity }) => nCity === city).map(({ nId }) => nId));
    return { nCityId: city, arr: practiceOf(player).filter(({ nGid }) => here.has(nGid)).map((practice) => ({ ...practice, nDelay: left(practice.end) })) };
  },
} satisfies Answers;
