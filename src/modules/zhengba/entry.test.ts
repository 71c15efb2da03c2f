import { expect, test } from 'vitest';
import { entryTo } from './entry';

const free = { nState: 0, strUnion: '', bShopBuy: false, nWar: 0 };
const ours = { ...free, nState: 1, strUnion: '江东' };
const member = { strUnionName: '江东', nUnionId: 7 };

test.each([
  [undefined, 'lobby'], [free, 'lobby'], [{ ...free, nWar: 5 }, 'BattleModule'], [ours, 'market'], [{ ...ours, bShopBuy: true }, 'reward'], [{ ...ours, strUnion: '魏武' }, 'Force_room_13'],
])('%j leads a member to %s', (city, entry) => expect(entryTo(city, member)).toBe(entry));

test('who has no alliance fights for no city', () => {
  expect(entryTo(free, { strUnionName: '', nUnionId: -1 })).toBe('Force_room_14');
  expect(entryTo({ ...free, nState: 1, strUnion: '魏武' }, { strUnionName: '', nUnionId: -1 })).toBe('Force_room_13');
});
