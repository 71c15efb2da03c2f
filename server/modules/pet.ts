import type { Answers } from '../answers.ts';
import { give } from '../lords/estate.ts';
import { isLocked } from '../lords/lock.ts';
import { forget, itemOf, learn, petsIn, raise, wake } from '../lords/talents.ts';

const [WATER, LIGHTNING, RITES] = [122, 221, 123];

export default {
  NET_COMM_PET_INFO: (player, [, city]) => petsIn(player, city),
  NET_COMM_PET_TIEUP: (player, [, city, general, item, pos]) => {
    const pet = learn(player, 'pet', general, item, pos);
    const answer = { nCity: city, nGid: general, nType: item, nPos: pos };
    return typeof pet === 'number' ? { ...answer, nResult: pet } : { ...answer, nPetid: pet.id, nResult: 1 };
  },
  NET_COMM_PET_UPGRADE: (player, [, city, general, id]) => {
    const paid = raise(player, 'pet', id);
    return { nCity: city, nGid: general, nPetid: id, nExperience: paid?.exp, nDelay: paid?.nDelay, nResult: paid ? 1 : -1 };
  },
  NET_COMM_PET_TIEOFF: (player, [, city, general, id, password]) => {
    const nResult = isLocked(player, 'bPetTieOff', password) ? -100 : forget(player, 'pet', id, WATER) ? 1 : -1;
    return { nCity: city, nGid: general, nPetid: id, nResult };
  },
  NET_COMM_PET_TAKEOFF: (player, [, city, general, id]) => {
    const item = itemOf('pet', forget(player, 'pet', id, LIGHTNING)?.type);
    if (item) give(player, item);
    return { nCity: city, nGid: general, nPetid: id, nPetPropType: item };
  },
  NET_COMM_PET_UNCOLD: (player, [, city]) => ({ nCityId: city, nResult: wake(player, 'pet', city, RITES) }),
} satisfies Answers;
