import { list, messages, short, user } from '../../net/messages';

const godskill = messages({
  NET_COMM_GOD_SKILL_INFO: {
    asks: true, request: [user],
    reply: { arr: list({ nType: short, nIsBuy: short }, 'num'), arr2: list({ nStockProp: short, nStockNum: short }, 'nNum') },
  },
  NET_COMM_GOD_SKILL_BUY: { request: [user, short('nType'), short('1')], reply: { nResult: short, nType: short, nPayType: short } },
});

export default godskill;
declare module '../../net/messages' { interface Messages { godskill: typeof godskill } }
