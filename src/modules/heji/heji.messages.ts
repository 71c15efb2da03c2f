import { messages, short, user } from '../../net/messages';

const heji = messages({
  NET_COMM_ATTACK_INFO: { asks: true, request: [user], reply: { nLevel: short } },
  NET_COMM_ATTACK_UPGRADE: { request: [user], reply: { nResult: short, nLevel: short, nPropType: short, nPropNum: short } },
});

export default heji;
declare module '../../net/messages' { interface Messages { heji: typeof heji } }
