import { expect, test } from 'vitest';
import { GeneralData } from '../../models/GeneralData';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { candidatesFor, propertiesAdded } from './candidates';

test.each([
  // slot, his own, his main general's, what he adds
  [1, 120, 100, 13], [1, 80, 100, 7], [1, 120.5, 100.9, 13], [2, 120.5, 100.9, 12], [2, 95.8, 95.6, 7], [7, 95.8, 95.6, 7], [3, 200, 100, 48], [4, 100, 50, 22], [10, 100, 50, 20],
])('in slot %i %f beside %f adds %i', (slot, own, main, added) => {
  const all = (value: number) => ({ nForce: value, nWit: value, nPower: value, nCommand: value, nQuick: value });
  expect(propertiesAdded(slot, all(own), all(main))).toBe(added);
});

test('from his own city come those who rest, from another one all', () => {
  serveRules({ general_exp_condition: [{ nLevel: 5, nAssistArm: '50.5' }], general_practice_condition: [] });
  UserInfoModel.objCity.nId = 1;
  const main = Object.assign(new GeneralData(), { nId: 7 });
  const arr = [[7, -1], [8, -2], [9, 0]].map(([nGenId, nPos]) => ({ nGenId, nPos, nTypeId: 3, strName: '', nLevel: 5, nPower: 0, nForce: 0, nWit: 0, nCommand: 0, nQuick: 0 }));
  const ids = (cityId: number) => candidatesFor(main, 1, { cityId, arr }).map(({ nGenId, addedArm }) => [nGenId, addedArm]);
  expect([ids(1), ids(2)]).toEqual([[[8, 50]], [[8, 50], [9, 50]]]);
});
