/*
 * Checks which kinds a general may choose and how many men he can lead, with four kinds and a
 * level 5 general whose limit is 3.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ArmyData } from '../../models/ArmyData';
import { ArmyDictModel } from '../../models/ArmyDictModel';
import { serveRules } from '../../models/testing/rules';
import { LangPack2 } from '../../rules/LangPack2';
import { choicesOf, getMax, highestArmy } from './distribution';

vi.spyOn(LangPack2, 'sentence').mockReturnValue('       空闲：');
serveRules({
  arms: [[1, '民兵', 1], [2, '弓箭手', 2], [3, '白马义从', '3.5'], [4, '战车', 4]].map(([nType, strName, nLevel]) => ({ nType, strName, nLevel })),
  general_exp_condition: [{ nLevel: 5, nArmlevel: 3 }],
});
/**
 * The first count belongs to kind 1, the second to kind 2 and so on.
 */
const free = (...counts: number[]): void => {
  ArmyDictModel.dictArmy = Object.fromEntries(counts.map((nFree, i) => [i + 1, Object.assign(new ArmyData(), { nFree })]));
};
beforeEach(() => free(12, 0, 500, 900));

test('he can choose from the free soldiers of his level, and keep those whom he leads', () => {
  const alone = { nLevel: 5, nArmType: 0, nArmsNum: 0 };
  expect(choicesOf(alone)).toEqual([{ label: '民兵               空闲：12', type: 1 }, { label: '白马义从       空闲：500', type: 3 }]);
  // Kind 2 has no free men, but he leads 80 of them.
  expect(choicesOf({ nLevel: 5, nArmType: 2, nArmsNum: 80 }).map(({ type }) => type)).toEqual([1, 2, 3]);
  free(0, 0, 0, 900);
  expect(choicesOf(alone)).toEqual([{ label: '民兵               空闲：0', type: 1 }]);
  // A level without a rule has limit 0, so no kind fits and the result is 0.
  expect([highestArmy({ nLevel: 5 }), highestArmy({ nLevel: 99 })]).toEqual([2, 0]);
});

// For kind 1 his own 300 count: 200 + 300 is capped at 450. For kind 2 only the 100 free ones do.
test.each([[1, 200, 450], [3, 500, 450], [2, 100, 100]])('of kind %i, %i free, he can lead %i', (type, nFree, most) => {
  ArmyDictModel.dictArmy[type].nFree = nFree;
  expect(getMax({ nArmType: 1, nArmsNum: 300, nArmsMax: 450 }, type)).toBe(most);
});
