/*
 * Describes the requests and replies of the princess household field by field, and adds their
 * types to the shared Messages interface, so that handlers elsewhere can be checked against them.
 */
import { int, list, messages, moment, short, user } from '../../net/messages';

/**
 * Fields stand in the order in which values are passed: a jewel purchase is sent as user, type,
 * number, way of paying. nPropNum means two things there: the number wanted in the request, and
 * the total then held in the reply.
 */
const princess = messages({
  NET_COMM_PRINCESS_INFO: {
    asks: true, request: [user],
    reply: {
      nShowNum: short, nJewelryOpen: short,
      arrPrincess: list({
        nType: short, nStatus: short, nEvaluate: short, nTitle: short, nFeel: int, nLuckNum: short, nChildType: short, nCreateTime: moment,
      }, 'nPrincessNum'),
      arrJewel: list({ nPropType: short, nPropNum: int }, 'nJewelryNum'),
      arrJewelryPrice: list({ nPropType: short, nPropPrice: int }, 'nJewelryPriceNum'),
      nShowFreeNum: short,
    },
  },
  NET_COMM_PRINCESS_SHOW: { request: [user, short('nPayType')], reply: { nResult: short, arrPrincess: list({ nType: short, nEvaluate: short }, 'nShowNum'), nPropType: short } },
  NET_COMM_PRINCESS_UPGRADE: { request: [user, short('nType')], reply: { nResult: short, nType: short, nTitle: short, nFeel: int } },
  NET_COMM_PRINCESS_LUCK: { request: [user, short('nType'), short('nPayType'), short('nPropType')], reply: { nResult: short, nType: short, nFeel: int, nStatus: short } },
  NET_COMM_PRINCESS_JEWEL_BUY: { request: [user, short('nPropType'), short('nPropNum'), short('nPayType')], reply: { nResult: short, nPropType: short, nPropNum: int } },
  NET_COMM_PRINCESS_JEWEL_GIVE: { request: [user, short('nType'), short('nPropType')], reply: { nResult: short, nType: short, nFeel: int, nPropType: short, nPropNum: int } },
});

export default princess;
/**
 * Declaration merging: the interface gains this entry wherever the module is part of the program,
 * with no call at run time.
 */
declare module '../../net/messages' { interface Messages { princess: typeof princess } }
