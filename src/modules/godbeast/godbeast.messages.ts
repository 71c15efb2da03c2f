import { list, messages, short, user } from '../../net/messages';

const godbeast = messages({
  NET_COMM_GOD_BEAST_INFO: { asks: true, request: [user], reply: { arr: list({ nKind: short, nLevel: short }, 'num') } },
  NET_COMM_GOD_BEAST_UPGRADE: { request: [user, short('kind')], reply: { nResult: short, nKind: short, nLevel: short, nPropType: short, nPropNum: short } },
});

export default godbeast;
declare module '../../net/messages' { interface Messages { godbeast: typeof godbeast } }
