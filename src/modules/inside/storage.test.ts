import { expect, test } from 'vitest';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Resource } from '../../rules/Resource';
import { storage } from './storage';

test('a fifth of the store is safe, however much lies in it', () => {
  Resource.saveRes('Global', { res: { store_house_safe: '20' } });
  Object.assign(UserInfoModel.objCity, { nRice: 201, nMaxRice: 1005, nWood: 150.9, nMaxWood: 1005, nIron: 1200, nMaxIron: 1200 });
  expect(storage().map(({ safe, amount, isFull }) => [safe, amount - safe, isFull])).toEqual([[201, 0, false], [150, 0, false], [240, 960, true]]);
});
