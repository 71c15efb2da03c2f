import { expect, test } from 'vitest';
import { countDown } from './countDown';
import { Data_Union } from './Data_Union';
import { serveRules } from './testing/rules';
import { UnionScinceDictModel } from './UnionScinceDictModel';
import { UserInfoModel } from './UserInfoModel';

serveRules({ alliance_science_condition: [{ nType: 1 }, { nType: '3' }] });

test('alliance sciences rise with the alliance, and stay known when the player leaves it', () => {
  const union = Data_Union.instance;
  const { dictUnionSciences: sciences } = UnionScinceDictModel;
  expect([sciences[1], sciences[3]].map((s) => [s.nType, s.nLevel])).toEqual([[1, 0], [3, 0]]);

  const running = { nType: 3, nLevel: 4, nState: 1, nDelay: 2 };
  union.updateScience([running, { ...running, nType: 1, nDelay: 0 }]);
  union.updateScience([running]);
  expect(UserInfoModel.arrTimerUnionScience).toHaveLength(2);
  countDown();
  expect(UserInfoModel.arrTimerUnionScience).toEqual([sciences[3]]);
  expect(sciences[3].nRestTime).toBe(1);

  union.upCompleteScience(3);
  countDown();
  expect([sciences[3].nLevel, sciences[3].strEndTime, UserInfoModel.arrTimerUnionScience]).toEqual([5, '', []]);
  union.upgradeScience(3, 60);
  union.upgradeScience(99, 60);
  expect(UserInfoModel.arrTimerUnionScience).toEqual([sciences[3]]);
  union.resetScience();
  expect([sciences[3].nLevel, UserInfoModel.arrTimerUnionScience]).toEqual([5, []]);
});
