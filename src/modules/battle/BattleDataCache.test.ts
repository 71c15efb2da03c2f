import { beforeEach, expect, it } from 'vitest';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Resource } from '../../rules/Resource';
import { BattleDataCache } from './BattleDataCache';
import { BattleMapCityVo } from './BattleMapCityVo';

const cache = BattleDataCache.instance;

beforeEach(() => {
  const task = [100, 101, 102].map((nLevel, i) => ({ nID: 1001 + i, nLevel, nCount: 3, nRepute: i * 1000 }));
  task.splice(2, 0, { nID: 1012, nLevel: -1, nCount: 3, nRepute: 0 });
  Resource.saveRes('battle_task', { tasks: { task } });
});
const show = (left: number[]): void => cache.showMap(left.map((nCount, i) => Object.assign(new BattleMapCityVo(), { nLevel: 100 + i, nCount })));

it.each([
  [[0, 2, 3], 102, ['battle_redFlag', 'battle_blueFlag_1', 'battle_greenFlag']],
  [[3, 3, 3], 100, ['battle_greenFlag', '', '']],
  [[1, 0, 2], 102, ['battle_blueFlag_1', 'battle_redFlag', 'battle_blueFlag_1']],
])('with attempts left %j it opens the map up to level %i', (left, highest, flags) => {
  show(left);
  expect(cache.getMaxBattleLevel()).toBe(highest);
  expect(cache.battleMapArr.map(({ flag }) => flag)).toEqual(flags);
});

it.each([[0, 100], [1500, 101], [5000, 102]])('a repute of %i allows level %i', (repute, level) => {
  UserInfoModel.nMark = repute;
  expect(cache.getMyMaxBattleLevel()).toBe(level);
});
