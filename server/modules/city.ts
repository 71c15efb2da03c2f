/*
 * Confirms a city to its owner with terrain and name; an empty cell or another lord's city gives
 * only -1.
 */
import type { Answers } from '../answers.ts';
import { cities } from '../world/cities.ts';
import { terrainOf } from '../world/map.ts';

export default {
  /** The city stands since its founders arrived. */
  NET_COMM_MAPCREATCITY: (player, { cityId: cell }) => {
    const city = cities.get(cell);
    return city?.owner === player ? { nCityId: cell, nTerra: terrainOf(cell), strName: city.name } : { nCityId: -1 };
  },
} satisfies Answers;
