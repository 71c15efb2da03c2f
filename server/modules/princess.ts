import { rules } from '../../data/rules/index.ts';
import type { Answers } from '../answers.ts';
import { now, perPlayer } from '../player.ts';

/** The household: the women who can be chosen are of the third kind. */
const householdOf = perPlayer(() => rules.princess.filter(({ nKind }) => nKind === 3).slice(0, 4).map(({ nId }, i) => ({
  nType: nId, nEvaluate: 1 + i, nTitle: 3 * (3 - i), nFeel: 400 - 90 * i, nLuckNum: 0, nChildType: i ? 0 : 1, nCreateTime: i ? 0 : now() - 40 * 7 * 86400,
})));

export default {
  NET_COMM_PRINCESS_INFO: (player) => ({
    nShowNum: 4, nShowFreeNum: 1, nJewelryOpen: 402, arrPrincess: householdOf(player),
    arrJewel: [401, 402].map((nPropType) => ({ nPropType, nPropNum: 5 })),
    arrJewelryPrice: rules.princess_jewelry.map(({ nType }, i) => ({ nPropType: nType, nPropPrice: 5 * (i + 1) })),
  }),
} satisfies Answers;
