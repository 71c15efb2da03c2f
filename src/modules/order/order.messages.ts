import { city, int, list, messages, short, user } from '../../net/messages';

const taken = { nResult: short, nKind: short, nCity: int, arrGen: list(int, 'num'), nSecondCity: int };

const order = messages({
  NET_COMM_ORDER_USER_INFO: { asks: true, request: [user, city, short('kind'), short('level')], reply: { nResult: short } },
  NET_COMM_ORDER_USER_JOIN: { request: [user, city, short('kind'), short('level'), short('gens'), [int], short('inspire'), int('secondCityId')], reply: taken },
  NET_COMM_ORDER_USER_RECALL: { request: [user, city, short('kind'), short('level')], reply: taken },
});

export default order;
declare module '../../net/messages' { interface Messages { order: typeof order } }
