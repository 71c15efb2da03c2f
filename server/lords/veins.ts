import { perPlayer } from '../world/player.ts';
import { generalsOf } from './estate.ts';

/** How far each general has come: the last acupoint that is activated, and the last whose demon is beaten. */
export const chartsOf = perPlayer((player) => new Map(generalsOf(player).filter(({ nLevel }) => nLevel >= 30).map(({ nId, nLevel }) => [nId, { vein: nLevel - 25, war: nLevel - 23 }])));
