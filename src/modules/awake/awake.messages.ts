import { int, messages, short, user } from '../../net/messages';

const awake = messages({
  /** `nAwakenNum` counts the attempts at a level that failed; it tells whether one was charged. */
  NET_COMM_GENERAL_AWAKE: {
    request: [user, int('cityId'), int('genId')],
    reply: { nResult: short, nCity: int, nGenId: int, nAwakenLevel: short, nAwakenNum: short },
  },
});

export default awake;
declare module '../../net/messages' { interface Messages { awake: typeof awake } }
