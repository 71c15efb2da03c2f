import { int, list, messages, short, user } from '../../net/messages';

const princess = messages({
  NET_COMM_PRINCESS_INFO: {
    request: [user],
    reply: {
      nShowNum: short, nJewelryOpen: short,
      arrPrincess: list({
        nType: short, nStatus: short, nEvaluate: short, nTitle: short, nFeel: int, nLuckNum: short, nChildType: short, nCreateTime: int,
      }, 'nPrincessNum'),
      arrJewel: list({ nPropType: short, nPropNum: int }, 'nJewelryNum'),
      arrJewelryPrice: list({ nPropType: short, nPropPrice: int }, 'nJewelryPriceNum'),
      nShowFreeNum: short,
    },
  },
});

export default princess;
declare module '../../net/messages' { interface Messages { princess: typeof princess } }
