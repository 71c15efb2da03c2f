import type { Answers } from '../answers.ts';
import { citiesOf } from '../cities.ts';
import { left, nextId } from '../estate.ts';
import { now, perPlayer } from '../player.ts';

/** The smelters of the main city are at work for hours. */
const workOf = perPlayer(() => ({ ids: [nextId(), nextId()], end: now() + 5 * 3600 }));

export default {
  NET_COMM_EQUIPMENTFORGINGLIST: (player, [, city]) => {
    const { ids, end } = workOf(player);
    const jobs = ids.map((nDBId, i) => ({ nDBId, nTime: i ? 3600 : left(end), nMatNum: 2 }));
    return { city, arr: city === citiesOf(player)[0].id ? [{ type: 5001, arr2: jobs }] : [] };
  },
} satisfies Answers;
