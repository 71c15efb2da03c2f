import { int, list, messages, short, user } from '../../net/messages';

const firstcharge = messages({
  NET_COMM_FIRSTCHARGE_INFO: {
    asks: true, request: [user],
    reply: { nFirstMoney: int, nMonthMoney: int, arr: list({ nKind: short, nAward: short, nEncourage: short }, 'num') },
  },
  /** `nGenType` is what was drawn, `nAdd` how a general is given, `nId` the new piece or horse. */
  NET_COMM_FIRSTCHARGE_ENCOURAGE: { request: [user, short('kind')], reply: { nResult: short, nKind: short, nGenType: short, nAdd: short, nId: int } },
});

export default firstcharge;
declare module '../../net/messages' { interface Messages { firstcharge: typeof firstcharge } }
