import { expect, test, vi } from 'vitest';
import { LangPack2 } from '../../rules/LangPack2';
import { NameWordUtils } from '../../ui/utils/NameWordUtils';
import { canDeclare, rowsOf, stretchOf } from './diplomacy';
import { maxDonation } from './donations';
import { foundingRefusal } from './founding';
import { ranksBelow, wayOut } from './offices';

vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(NameWordUtils.instance, 'checkIllegal').mockImplementation((name) => name === '坏');

test.each([
  [1e7, 85e5, 3e6, 15e5], [9e9, 1e9, 7e9, 5e9], [100, 200, 1e6, 0], [1e6, 0, 99.7, 99],
])('of %d with %d given, who has %d can give %d', (cost, donated, gold, most) => expect(maxDonation(gold, cost, donated)).toBe(most));

test.each([
  ['', 0, 'Union_Creat_onCreat'], ['坏', 0, 'Prop_Rename_onConsume'], ['桃园', 99999, 'Union_Creat_onCreat2'], ['桃园', 100000, undefined],
])('founding "%s" with %d gold: %s', (name, gold, refusal) => expect(foundingRefusal(name, gold)).toBe(refusal));

test.each([
  [20, [[1, 2], [1, 11], [11, 26], [26, 41]]], [0, [[1, 16], [16, 31], [31, 46]]], [15, [[1, 16], [1, 16], [16, 31]]], [31, [[1, 2], [1, 2], [1, 15], [15, 30]]],
])('with %d related alliances the pages ask for %j', (related, stretches) => {
  expect(stretches.map((_, i) => Object.values(stretchOf(i + 1, related)))).toEqual(stretches);
});

test('a page is filled up with others', () => {
  const related = Array.from({ length: 31 }, (_, i) => `r${i + 1}`);
  expect([rowsOf(2, related, ['o1']).length, rowsOf(3, related, ['o1', 'o2']), rowsOf(4, related, ['o15'])]).toEqual([15, ['r31', 'o1', 'o2'], ['o15']]);
  expect([canDeclare(1, 3, false), canDeclare(3, 3, false), canDeclare(1, 4, false), canDeclare(1, 0, true)]).toEqual([true, false, false, false]);
});

test('who leads gives every office but his own, and leaves last', () => {
  expect([1, 2, 3, 4].map((rank) => ranksBelow(rank).map(({ level }) => level))).toEqual([[2, 3, 4], [3, 4], [4], []]);
  expect([[1, 1], [2, 1], [2, 3], [0, 1]].map(([members, rank]) => wayOut(members, rank))).toEqual(['disband', 'handOver', 'leave', 'leave']);
});
