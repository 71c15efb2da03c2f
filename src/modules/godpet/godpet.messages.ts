import { city, int, list, messages, short, user } from '../../net/messages';

const godpet = messages({
  NET_COMM_PET_FLY: { request: [user, city, int('genId'), int('petId')], reply: { nResult: short, nCity: int, nGid: int, nPetid: int, nPetType: short, nPetLv: short } },
  NET_COMM_PET_ADOPT_INFO: { asks: true, request: [user, city], reply: { arr: list({ nAdoptId: short, nStatus: short, nAdoptPet: short }, 'num') } },
  NET_COMM_PET_ADOPT_ADD: { request: [user, city, short('kind')], reply: { nResult: short, nPetType: short } },
  NET_COMM_GOD_HORSE_BUY: { request: [user, short('nType'), short('1')], reply: { nResult: short, nType: short, nPayType: short, nHorseId: int } },
});

export default godpet;
declare module '../../net/messages' { interface Messages { godpet: typeof godpet } }
