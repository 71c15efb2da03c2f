/*
 * Declares the requests and replies for items: holdings, things used up, timed effects and things
 * that turn into others. Each entry names the fields of a message and their number types, and the
 * shared pieces below keep repeated layouts the same. Handlers such as those for timed items
 * destructure replies by these field names, so renaming a field here means changing them too. Some
 * entries have a reply and no request, because the server sends them unasked or as another answer
 * to a different request.
 */
import { city, int, list, messages, short, string, user } from '../../net/messages';

/**
 * The request layout for using one item. The constant assertion keeps it a fixed pair with its
 * literal names, instead of widening it to a plain array. It carries no number, so requests that
 * handle several declare their own num.
 */
const item = [user, short('type')] as const;
/**
 * For replies that bring nothing but an outcome. They do not say which item was used, so a handler
 * has to know it: the one for NET_COMM_PROPUSE_REFIRE names its item itself.
 */
const result = { nResult: short };
/**
 * Stackable winnings, as a type with a number.
 */
const props = list({ type: short, num: short });
/**
 * Winnings that exist one by one, gear and horses alike. Each has its own id, a wider number than
 * its type, and therefore no count.
 */
const pieces = list({ id: int, type: short });

/**
 * The keys are the names passed to ask and used as handler names, so they must match exactly in
 * all of these places.
 */
const prop = messages({
  NET_COMM_PROPHOLDING: { asks: true, request: [user], reply: { arr: list({ nType: short, nNum: int, nLockType: short }) } },
  NET_COMM_PROPUSING: { asks: true, request: [user], reply: { arr: list({ nType: short, nDelay: int }) } },
  NET_COMM_GENERAL_SOUL_INFO: { asks: true, request: [user], reply: { arr: list({ nGenSoulType: short, nGenSoulNum: int, nGenSoulLock: short }) } },

  // What is used up.
  NET_COMM_PROPUSE_RESPACK: { request: [user, city, short('type')], reply: { nCity: int, nType: short, nResult: short } },
  NET_COMM_PROPUSE_RESSPEEDUP: { request: item, reply: { nType: short, nResult: short } },
  NET_COMM_PROPUSE_ADDNPCCAMPAIGN: { request: item, reply: { nProp: short, nResult: short } },
  NET_COMM_PROPUSE_SKIN: { request: [user, city, short('type')], reply: { nPropId: short, nResult: short } },
  NET_COMM_PROPUSE_USERNPCCAMPAIGN: { request: [user, city, short('type')], reply: { nPropId: short, nResult: short } },
  NET_COMM_PROPUSE_SPYCITIES: { request: [user, city, int('spyCity')], reply: { nCity: int, nTargetCity: int, nResult: short } },
  NET_COMM_GENERAL_SOUL_LOCK_ON: { request: [user, short('type'), short('locker')], reply: { nType: short, nLocker: short, nResult: short } },
  NET_COMM_USER_PROP_LOCK_ON: { request: [user, short('type'), short('locker')], reply: { nType: short, nLocker: short, nResult: short } },
  NET_COMM_USE_BROADCAST: { request: [user, short('num')] },

  // What lasts a while.
  NET_COMM_PROPOVERDUE: { request: item, reply: { nType: short, nResult: short, nDelay: int } },
  NET_COMM_PROPUSE_DELAYTYPE: { request: item, reply: { nType: short, nResult: short } },
  NET_COMM_PROPUSE_DELAYVIP: { request: item, reply: { nType: short, nResult: short } },
  NET_COMM_PROPUSE_REFIRE: { request: [user], reply: result },
  NET_COMM_REDNAME_OVER: { request: [user], reply: { nResult: short, nDelay: int } },
  NET_COMM_REDNAME_PROP: { request: [user], reply: result },
  /** Items that come by themselves, and gift bags on offer. */
  NET_COMM_ADD_GOLDTICKET: { reply: { nPropType: short, nNum: short } },
  NET_COMM_BUY_GIFT_BAG_PROP: {
    request: [user, short('type'), int('num'), short('payType'), string('password')],
    reply: {
      nType: short, nNum: int, nPayType: short, nMoney: int, nResult: short,
      arr: list({ nPtype: short, nPnum: short }), arr2: list({ nEquipType: short, nEquipId: int }),
    },
  },

  // What turns into something else.
  NET_COMM_PROPUSE_BOXTYPE: { request: item, reply: { nBoxType: short, nGetType: short, nGetNum: short, nResult: short } },
  NET_COMM_BOXUSE_EQUIPMENT: { answers: 'NET_COMM_PROPUSE_BOXTYPE', reply: { nBoxType: short, nGetType: short, nResult: short, nGetId: int } },
  NET_COMM_10BOXESUSE: { request: item, reply: { nResult: short, nType: short, arrProp: props, arrEquip: pieces } },
  NET_COMM_PROPUSE_NEWER: {
    request: [user, short('type'), short('num')],
    reply: { nResult: short, nType: short, arrProp: props, arrEquip: pieces, arrHorse: pieces, nNum: short },
  },
  NET_COMM_PROPUSE_KEY: { request: item, reply: { nType: short, nKey: short, nEquipType: short, nEquipID: int, nResult: short } },
  NET_COMM_HORSEEQUIPPROP_KEY: { request: item, reply: { nBoxType: short, nKeyType: short, nGetType: short, nGetId: int, nResult: short } },
  NET_COMM_STONE_APPRECIATE: { request: item, reply: { nResult: short, nType: short, nKey: short, nTreasure: short } },
  NET_COMM_TREASURE_APPRECIATE: { request: item, reply: { nResult: short, nType: short, nKey: short, nTreasure: short } },
  NET_COMM_TREASURE_OPEN: { request: item, reply: { nProp: short, nType: short, nResult: short } },
  NET_COMM_TREASURE_ADD: { request: item, reply: { nType: short, nResult: short } },
  NET_COMM_ATTR_STONE_BAG_OPEN: { request: item, reply: { nResult: short, nBagType: short, arr: list({ nStoneType: short, nStoneNum: short }) } },
  NET_COMM_RESOURCE_PACK: {
    request: [user, city, short('type'), short('num')],
    reply: { nResult: short, nCity: int, nProp: short, nPropnum: short },
  },
  NET_COMM_USE_GOLDTICKET: { request: [user], reply: result },
});

export default prop;
/**
 * Merges these messages into the shared interface, so that types built on it, such as the reply
 * type the gift bag handler uses, can know the names and fields declared here.
 */
declare module '../../net/messages' { interface Messages { prop: typeof prop } }
