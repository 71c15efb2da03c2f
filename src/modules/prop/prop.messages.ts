import { int, list, messages, short, user } from '../../net/messages';

const prop = messages({
  NET_COMM_PROPHOLDING: { request: [user], reply: { arr: list({ nType: short, nNum: int, nLockType: short }) } },
  NET_COMM_PROPUSING: { request: [user], reply: { arr: list({ nType: short, nDelay: int }) } },
  NET_COMM_GENERAL_SOUL_INFO: { request: [user], reply: { arr: list({ nGenSoulType: short, nGenSoulNum: int, nGenSoulLock: short }) } },
});

export default prop;
declare module '../../net/messages' { interface Messages { prop: typeof prop } }
