/*
 * Handles the pets of generals: binding, raising, releasing and waking them. The work is done by
 * the talents module, told each time that it is about a pet; the handlers choose the item it takes
 * and turn the outcome into an answer.
 */
import { ConstantGlobal as C } from '../../src/rules/ConstantGlobal.ts';
import type { Answers } from '../answers.ts';
import { give } from '../lords/estate.ts';
import { isLocked } from '../lords/lock.ts';
import { forget, itemOf, learn, petsIn, raise, wake } from '../lords/talents.ts';

export default {
  NET_COMM_PET_INFO: (player, { city }) => petsIn(player, city),
  NET_COMM_PET_TIEUP: (player, { city, genId, propType, pos }) => {
    // A number instead of a pet is the reason for the refusal and goes out as the result.
    const pet = learn(player, 'pet', genId, propType, pos);
    const answer = { nCity: city, nGid: genId, nType: propType, nPos: pos };
    return typeof pet === 'number' ? { ...answer, nResult: pet } : { ...answer, nPetid: pet.id, nResult: 1 };
  },
  NET_COMM_PET_UPGRADE: (player, { city, genId, petId }) => {
    const paid = raise(player, 'pet', petId);
    return { nCity: city, nGid: genId, nPetid: petId, nExperience: paid?.exp, nDelay: paid?.nDelay, nResult: paid ? 1 : -1 };
  },
  NET_COMM_PET_TIEOFF: (player, { city, gid: general, petId, password }) => {
    // The lock is asked first, so a locked pet is never passed to forget.
    const nResult = isLocked(player, 'bPetTieOff', password) ? -100 : forget(player, 'pet', petId, C.PROP_WANGQINGSHUI) ? 1 : -1;
    return { nCity: city, nGid: general, nPetid: petId, nResult };
  },
  NET_COMM_PET_TAKEOFF: (player, { city, gid: general, petId }) => {
    // Unlike the untying above, this returns the item that belongs to the type of the forgotten
    // pet. If nothing was forgotten there is no type to look up.
    const item = itemOf('pet', forget(player, 'pet', petId, C.PROP_SHIGUANGSHANDIAN)?.type);
    if (item) give(player, item);
    return { nCity: city, nGid: general, nPetid: petId, nPetPropType: item };
  },
  NET_COMM_PET_UNCOLD: (player, { city }) => ({ nCityId: city, nResult: wake(player, 'pet', city, C.PROP_JISIDADIAN) }),
} satisfies Answers;
