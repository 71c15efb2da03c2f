/*
 * Describes the requests and replies about soldiers, and gives ask() and the handlers in ArmyProxy
 * their types. Callers pass only the named fields, such as type and num; user and city are not
 * among them. The spelling of reply fields differs between messages, cityId beside nCityId and
 * nDBId beside nDBid, and handlers must use exactly the one declared.
 */
import { city, int, list, messages, short, string, user } from '../../net/messages';

const army = messages({
  NET_COMM_ARMYINFO: { asks: true, request: [user, city], reply: { cityId: int, arr: list({ nType: short, nNumber: int, nFree: int }, 'number') } },
  NET_COMM_CAMPQUEUE: {
    asks: true, request: [user, city],
    reply: { cityId: int, arr: list({ nDBId: int, nType: short, nNum: int, nDelay: int }, 'number') },
  },
  NET_COMM_CAMPENLISTRWQUEST: {
    request: [user, city, short('type'), int('num')],
    reply: { nCityId: int, nDBid: int, nType: short, nNum: int, nResult: short, nDelay: int },
  },
  NET_COMM_CAMPENLISTCOMPLETE: { request: [user, city, int('id')], reply: { nCityId: int, nDBid: int, nDelay: int, nResult: short } },
  NET_COMM_CAMPSPEEDUP: {
    request: [user, city, int('nArmId'), int('nPropId'), short('nNum')],
    reply: { nCityId: int, nDBid: int, nPropId: int, nNum: short, nDelay: int, nResult: short },
  },
  NET_COMM_CAMPCANCEL: { request: [user, city, int('DBId')], reply: { nCityId: int, nDBid: int, nResult: short } },
  NET_COMM_CAMPDISMISS: { request: [user, city, short('type'), string('password')], reply: { nCityId: int, nType: short, nResult: short } },
  NET_COMM_SOLDIERDISTRIBUTE: {
    request: [user, city, int('id'), short('type'), int('num')],
    reply: { nCityId: int, nId: int, nType: short, nNum: int, nResult: short },
  },
  NET_COMM_SOLDIERDISSOLVE: { request: [user, city, int('id')], reply: { nCityId: int, nId: int, nResult: short } },
  NET_COMM_SOLDIERSUPPLY: { request: [user, city, short('nAssist')], reply: { nCityId: int, arr: list({ nId: int, nArmNum: int }, 'num') } },
  NET_COMM_SOLDIERALLOUT: { request: [user, city, short('nAssist')] },
});

export default army;
/**
 * Adds these messages to the shared interface, so that Reply can be asked for by a message's name.
 * It exists for the type checker only and leaves nothing at run time.
 */
declare module '../../net/messages' { interface Messages { army: typeof army } }
