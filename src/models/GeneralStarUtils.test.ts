import { expect, test } from 'vitest';
import { GeneralArrModel } from './GeneralArrModel';
import { GeneralData } from './GeneralData';
import { GeneralStarUtils } from './GeneralStarUtils';
import { PropDictModel } from './PropDictModel';
import { serveRules } from './testing/rules';

const TYPE = 1;
serveRules({ general_condition: [{ nID: TYPE, nStarProp: 1.5 }] });

test.each([
  [0, 0, 10, 15, false],
  [0, 3, 10, 10, false],
  [1, 25, 25, 0, true],
  [9, 0, 1000, 1500, false],
  [10, 0, -1, -1, true],
])('star %i and %i souls: the next takes %i, or %i pearls', (nStar, souls, needed, pearls, enough) => {
  PropDictModel.dictSoul = { [TYPE]: souls };
  GeneralArrModel.arrGenerals = [Object.assign(new GeneralData(), { nId: 7, nType: TYPE, nStar })];
  expect([GeneralStarUtils.getUpgradeNeedSoul(nStar), GeneralStarUtils.getUpgradeNeedItem(TYPE, nStar), GeneralStarUtils.ownEnoughSoul(7)]).toEqual([needed, pearls, enough]);
});
