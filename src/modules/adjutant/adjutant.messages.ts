import { city, float, int, list, messages, short, string, user } from '../../net/messages';

/** A slot travels as its bit. */
const adjutant = messages({
  NET_COMM_ADJUTANT_SELECT_CITY: {
    asks: true, request: [user, int('id')],
    reply: {
      cityId: int,
      arr: list({ nGenId: int, nTypeId: short, strName: string, nLevel: short, nPos: short, nPower: float, nForce: float, nWit: float, nCommand: float, nQuick: float }),
    },
  },
  NET_COMM_ADJUTANT_ADORN: {
    request: [user, city, int('tieGen'), int('assistCity'), int('assistId'), short('addType')],
    reply: { cityId: int, genId: int, propertyType: short, added: short, addedArm: short },
  },
  NET_COMM_ADJUTANT_UNLOAD: { request: [user, city, int('tieGen'), short('adjutantType')], reply: { cityId: int, genId: int, propertyType: short } },
  NET_COMM_ADJUTANT_OPEN: { request: [user, city, int('tieGen'), short('adjutantType')], reply: { nCity: int, nGenId: int, nAddType: short, nPropNum: short } },
});

export default adjutant;
declare module '../../net/messages' { interface Messages { adjutant: typeof adjutant } }
