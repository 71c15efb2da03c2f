import { int, list, messages, short, user } from '../../net/messages';

const union = messages({
  NET_COMM_UNIONSCIENCEINFO: { request: [user], reply: { arr: list({ nType: short, nLevel: short, nState: short, nDelay: int }, 'nNum') } },
});

export default union;
declare module '../../net/messages' { interface Messages { union: typeof union } }
