/*
 * Checks prices, the largest batch and the training time against two kinds, one of which costs
 * nothing.
 */
import { expect, test, vi } from 'vitest';
import { serveRules } from '../../models/testing/rules';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { costsOf, mostSoldiers, trainingTime } from './recruiting';

// Lengths of time come back as plain seconds.
vi.spyOn(TimeUtils, 'getLen').mockImplementation(String);
serveRules({ arms: [{ nType: 1, nRice: '60', nWood: 40, nIron: 0, nGold: 7, nTime: 5 }, { nType: 2, nRice: 0, nWood: 0, nIron: 0, nGold: 0, nTime: 1 }] });

// For 399 wood at 40 each, 9.975 is cut to 9; iron costs nothing and so sets no limit.
test.each([
  ['the scarcest good decides', { nRice: 600, nWood: 399, nIron: 0, nGold: 700 }, 1, 9],
  ['without gold there are none', { nRice: 600, nWood: 399, nIron: 0, nGold: 6 }, 1, 0],
  ['no more than 200000 at once', { nRice: 1e9, nWood: 1e9, nIron: 0, nGold: 1e9 }, 1, 200000],
  ['who costs nothing', { nRice: 0, nWood: 0, nIron: 0, nGold: 0 }, 2, 200000],
])('%s', (_why, stocks, type, most) => {
  Object.assign(UserInfoModel.objCity, stocks);
  expect(mostSoldiers(type)).toBe(most);
});

test('a batch costs and takes as many times as there are men', () => {
  UserInfoModel.objCity.nTrainUp = 25.9;
  expect(costsOf(1, 30)).toEqual({ nRice: 1800, nWood: 1200, nIron: 0, nGold: 210 });
  // The bonus 25.9 counts as 25: 5 * 30 / 1.25 = 120. Even no men take 1 second.
  expect([trainingTime(1, 30), trainingTime(2, 0)]).toEqual(['120', '1']);
});
