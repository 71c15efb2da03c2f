import { expect, test } from 'vitest';
import { UserInfoModel } from '../../models/UserInfoModel';
import { goldFor, mostIngots } from './deals';

test('the market buys with its bonus, and sells no more than a message can say', () => {
  UserInfoModel.objCity.nTradeAdd = 13;
  expect([goldFor('nRice', 1000), goldFor('nIron', 8)]).toEqual([112, 0]);
  expect([mostIngots('nRice'), mostIngots('nGold')]).toEqual([214, 2147]);
});
