import { city, double, int, list, messages, short, string, user } from '../../net/messages';

const ofPet = [user, city, int('gid'), int('petId')] as const;

const pet = messages({
  NET_COMM_PET_INFO: {
    asks: true, request: [user, city],
    reply: { nCityId: int, arr: list({ nPetId: int, nGenId: int, nPetType: short, nLevel: short, nDelay: int, nPos: short }, 'num') },
  },
  NET_COMM_PET_UPGRADE: { request: [user, city, int('genId'), int('petId')], reply: { nCity: int, nGid: int, nPetid: int, nExperience: double, nDelay: int, nResult: short } },
  NET_COMM_PET_TIEUP: {
    request: [user, city, int('genId'), short('propType'), short('pos')],
    reply: { nCity: int, nGid: int, nPetid: int, nType: short, nResult: short, nPos: short },
  },
  NET_COMM_PET_TAKEOFF: { request: ofPet, reply: { nCity: int, nGid: int, nPetid: int, nPetPropType: short } },
  NET_COMM_PET_TIEOFF: { request: [...ofPet, string('password')], reply: { nCity: int, nGid: int, nPetid: int, nResult: short } },
  NET_COMM_PET_UNCOLD: { request: [user, city], reply: { nCityId: int, nResult: short } },
});

export default pet;
declare module '../../net/messages' { interface Messages { pet: typeof pet } }
