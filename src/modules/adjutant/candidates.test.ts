import { expect, test } from 'vitest';
import { GeneralData } from '../../models/GeneralData';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { adjutantGift } from '../../rules/adjutants';
import { candidatesFor } from './candidates';

test.each([
  // attribute, his own, his main general's, what he adds
  [0, 120, 100, 13], [0, 80, 100, 7], [0, 120.5, 100.9, 13], [1, 120.5, 100.9, 12], [1, 95.8, 95.6, 7], [2, 200, 100, 48], [3, 100, 50, 22], [4, 100, 50, 20],
])('to attribute %i %f beside %f adds %i', (attribute, own, main, added) => expect(adjutantGift(attribute, own, main)).toBe(added));

test('from his own city come those who rest, from another one all', () => {
  serveRules({ general_exp_condition: [{ nLevel: 5, nAssistArm: '50.5' }], general_practice_condition: [] });
  UserInfoModel.objCity.nId = 1;
  const main = Object.assign(new GeneralData(), { nId: 7 });
  const arr = [[7, -1], [8, -2], [9, 0]].map(([nGenId, nPos]) => ({ nGenId, nPos, nTypeId: 3, strName: '', nLevel: 5, nPower: 0, nForce: 0, nWit: 0, nCommand: 0, nQuick: 0 }));
  const ids = (cityId: number) => candidatesFor(main, 1, { cityId, arr }).map(({ nGenId, addedArm }) => [nGenId, addedArm]);
  expect([ids(1), ids(2)]).toEqual([[[8, 50]], [[8, 50], [9, 50]]]);
});
