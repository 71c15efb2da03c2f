import type { Answers } from '../answers.ts';
import { now } from '../player.ts';
import { buildingsOf } from './inside.ts';

export default {
  /** Farms, woods and mines are the types 0 to 2. */
  NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS: (player, [, city]) => ({
    nCityId: city,
    arr: buildingsOf(player, city).filter((b) => b.type < 3).map((b) => ({ nDBId: b.id, nBuildingId: b.land, nHarvestTime: now() })),
  }),
} satisfies Answers;
