import { beforeEach, expect, it } from 'vitest';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Resource } from '../../rules/Resource';
import { BattleDataCache } from './BattleDataCache';
import { BattleMapCityVo } from './BattleMapCityVo';

const cache = BattleDataCache.instance;

beforeEach(() => {
  const task = [100, 101, 102].map((nLevel, i) => ({ nID: 1001 + i, nLevel, nCount: 3, nRepute: i * 1000 }));
  Resource.saveRes('battle_task', { tasks: { task } });
  for (const [nLevel, nCount] of [[100, 0], [101, 2], [102, 3]]) {
    cache.battleMapDic[nLevel] = Object.assign(new BattleMapCityVo(), { nLevel, nCount });
  }
});

it('opens the map up to the first level that was not tried today', () => {
  expect(cache.getMaxBattleLevel()).toBe(102);
  expect([100, 101, 102].map((level) => cache.getFlagImage(level + 901, cache.battleMapDic[level]))).toEqual(['battle_redFlag', 'battle_blueFlag_1', 'battle_greenFlag']);
});

it.each([[0, 100], [1500, 101], [5000, 102]])('a repute of %i allows level %i', (repute, level) => {
  UserInfoModel.nMark = repute;
  expect(cache.getMyMaxBattleLevel()).toBe(level);
});
