/*
 * Describes the requests and replies about meridians, field by field with their types. The order
 * in a request matters, since values can be sent as a plain array: user, id, prop, password for
 * casting.
 */
import { city, int, list, messages, short, string, user } from '../../net/messages';

const vein = messages({
  NET_COMM_VEIN_INFO: { asks: true, request: [user, city], reply: { arr: list({ gen: int, vein: short, war: short }, 'num') } },
  NET_COMM_VEIN_UPGRADE: {
    request: [user, city, int('id'), short('vein')],
    reply: { nCityId: int, nGen: int, nVein: short, nResult: short },
  },
  NET_COMM_VEIN_PROPACTIVE: {
    request: [user, int('id'), short('prop'), string('password')],
    reply: { nEquip: int, nProp: short, nPropNum: short, nActive: short, nActiveNum: short, nResult: short },
  },
  NET_COMM_VEIN_WAR: {
    request: [user, city, short('gens'), [int('gen')], int('id'), short('vein'), short('inspire')],
    reply: { nResult: short, nCityId: int, arrGen: list(int, 'num'), nGenTar: int, nVein: short },
  },
});

export default vein;
/**
 * Adds these messages to the shared Messages type, derived from the constant itself.
 */
declare module '../../net/messages' { interface Messages { vein: typeof vein } }
