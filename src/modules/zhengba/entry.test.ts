import { expect, test } from 'vitest';
import { UserInfoModel } from '../../models/UserInfoModel';
import { pretendPage } from '../../platform/testing/page';
import { entryTo } from './entry';
import type { ForceCityVo } from './ForceCityVo';
import { ZhengbaDataCache } from './ZhengbaDataCache';
import { ZhengbaObject } from './views/ZhengbaObject';

pretendPage();

const free = { nState: 0, strUnion: '', bShopBuy: false, nWar: 0 };
const ours = { ...free, nState: 1, strUnion: '江东' };
const member = { strUnionName: '江东', nUnionId: 7 };

test.each([
  [undefined, 'lobby', ''], [free, 'lobby', ''], [{ ...free, nWar: 5 }, 'BattleModule', ''],
  [ours, 'market', 'levels_flag'], [{ ...ours, bShopBuy: true }, 'reward', 'levels_flag'], [{ ...ours, strUnion: '魏武' }, 'Force_room_13', 'levels_flag_held'],
])('%j leads a member to %s, under the flag "%s"', (city, entry, flag) => {
  Object.assign(UserInfoModel, member);
  ZhengbaDataCache.instance.forceCitys = { 4: city as ForceCityVo };
  const place = Object.assign(new ZhengbaObject(), { id: 4 });
  place.create();
  place.refresh();
  expect([entryTo(city, member), place.outerImg.source]).toEqual([entry, flag]);
});

test('who has no alliance fights for no city', () => {
  expect(entryTo(free, { strUnionName: '', nUnionId: -1 })).toBe('Force_room_14');
  expect(entryTo({ ...free, nState: 1, strUnion: '魏武' }, { strUnionName: '', nUnionId: -1 })).toBe('Force_room_13');
});
