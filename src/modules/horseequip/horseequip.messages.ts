import { int, list, messages, short, user } from '../../net/messages';

const horseequip = messages({
  NET_COMM_HORSEEQUIP_HOLDING: {
    request: [user],
    reply: {
      arr: list({
        nId: int, nType: short, nEnduring: short, nDurMax: short, nTieGen: int, nLv: short,
        nForce: int, nCombine: short, nHoleNum: short, nStoreArr: list(short),
      }),
    },
  },
});

export default horseequip;
declare module '../../net/messages' { interface Messages { horseequip: typeof horseequip } }
