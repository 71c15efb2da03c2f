import { city, int, list, messages, short, string, user } from '../../net/messages';

const tuntian = messages({
  NET_COMM_TUNTIAN_START: {
    request: [user, city, int('nTarCityId'), short('arrGens'), [int('general')]],
    reply: {
      nWarid: int, nSrcCity: int, nDestCity: int, nSrcCityName: string, nDestCityName: string, arrGens: list(int, 'num'), nRice: int, nDelay: int, nResult: short,
    },
  },
  NET_COMM_TUNTIAN_RECALL: { request: [user, short('tarX'), short('tarY')], reply: { nResult: short, nCity: int, arrGens: list(int, 'num') } },
});

export default tuntian;
declare module '../../net/messages' { interface Messages { tuntian: typeof tuntian } }
