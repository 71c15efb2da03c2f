import type { Answers } from '../answers.ts';
import { cities } from '../world/cities.ts';

export default {
  /** The city stands since its founders arrived. */
  NET_COMM_MAPCREATCITY: (player, { cityId: cell }) => {
    const city = cities.get(cell);
    return city?.owner === player ? { nCityId: cell, nTerra: 1, strName: city.name } : { nCityId: -1 };
  },
} satisfies Answers;
