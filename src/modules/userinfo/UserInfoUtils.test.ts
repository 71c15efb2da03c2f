import { expect, it } from 'vitest';
import { Resource } from '../../rules/Resource';
import { UserInfoUtils } from './UserInfoUtils';

it('finds the title that a repute has earned', () => {
  Resource.saveRes('title', { titles: { title: [0, 100, 500].map((nRepute) => ({ nRepute })) } });
  expect([-5, 0, 99, 100, 499, 500, 1e9].map((mark) => UserInfoUtils.getUserLv(mark))).toEqual([0, 0, 0, 1, 1, 2, 2]);
});
