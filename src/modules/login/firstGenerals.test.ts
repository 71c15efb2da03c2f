import { expect, test } from 'vitest';
import { rules } from '../../../data/rules/index';
import { firstGenerals } from './firstGenerals';

test('a new lord gets the general whose portrait he has chosen', () => {
  const heads = firstGenerals.map(({ gtype }) => rules.general_condition.find(({ nID }) => nID === gtype)?.nHeadPic);
  expect(heads).toEqual(firstGenerals.map(({ pic }) => pic));
});
