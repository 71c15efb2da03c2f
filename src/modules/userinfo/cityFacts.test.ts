import { expect, test } from 'vitest';
import { serveRules } from '../../models/testing/rules';
import { alms, bestTroop, freePlace, potentialsOf, rollOf, statsOf } from './cityFacts';

serveRules({
  general_condition: [{ nID: 7, nForceAdd: 3, nStarForce: 0.5 }],
  general_exp_condition: [{ nLevel: 5, nArmlevel: 3.5 }, { nLevel: 6, nArmlevel: 0.5 }],
  arms: [['民兵', 1], ['轻骑兵', 3], ['弓箭手', 3], ['长枪兵', 2], ['铁戟兵', 3.5]].map(([strName, nLevel]) => ({ strName, nLevel })),
});

test('alms cost a tenth of the people in rice', () => {
  expect([[3, 1000, 300], [3, 1000, 299], [1, 19, 1], [5, 9, 0], [0, 1000, 9999], [NaN, 1000, 9999]].map(([times, people, rice]) => alms(times, people, rice))).toEqual([
    { cost: 300 }, { cost: 300, refusal: 'Dlg_Contribute_onContribute2' }, { cost: 1 }, { cost: 0 }, { cost: 0, refusal: 'Dlg_Contribute_onContribute1' }, { cost: NaN, refusal: 'Dlg_Contribute_onContribute1' },
  ]);
});

test('whoever goes on duty takes the first free place', () => {
  const at = (...places: number[]) => places.map((nPos) => ({ nPos, nCity: 1 }));
  expect([freePlace(at(-1, 1, 0, 5, 2)), freePlace(at(-3)), freePlace(at(0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10))]).toEqual([3, 0, 11]);
  const all = [...at(0, 3, -2, 7), { nPos: 9, nCity: 2 }];
  expect([false, true].map((exchange) => rollOf(all, 1, exchange).map(({ nPos }) => nPos))).toEqual([[7, 3, 0, -2], [7, 3]]);
});

test('what his stars give stands apart', () => {
  const general = { nType: 7, nStar: 3, nLevel: 11, nForce: 130, nWit: 0, nPower: 0, nCommand: 0, nQuick: 0 };
  expect([statsOf(general)[0], statsOf({ ...general, nLevel: 1 })[0], potentialsOf({ nType: 7, nStar: 2 })[0]]).toEqual(['115+15', '130+0', '3.00+1.00']);
});

test('his best soldiers are the first of the highest level that he may lead', () => {
  expect([5, 6, 7, 0].map(bestTroop)).toEqual(['轻骑兵', '', '', '']);
});
