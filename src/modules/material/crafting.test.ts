import { expect, test } from 'vitest';
import { EquipmentData } from '../../models/EquipmentData';
import { HorseEquipData } from '../../models/HorseEquipData';
import { PropDictModel } from '../../models/PropDictModel';
import { ScinceDictModel } from '../../models/ScinceDictModel';
import { serveRules } from '../../models/testing/rules';
import { mixChance } from '../../rules/mixing';
import { blendInputs, sourcesOf } from './blending';
import { mixable, planMix } from './mixing';
import { booksFor, hindrance } from './producing';

const steps = (...usages: number[]) => ({ strName: '武器学', arrRule: usages.map((nUsage, i) => ({ nLevel: i + 1, nUsage })) });
serveRules({
  equip: [1, 2].map((nKind) => ({ nType: nKind, nKind })),
  horse_equip: [{ nType: 801, nKind: 1 }],
  material: [[5001, 45, 1], [5301, 47, 1], [5302, 47, 2], [5311, 47, 1]].map(([nType, nBuilding, nLevel]) => ({ nType, nBuilding, nLevel })),
  material_merge: [[5311, 3], [5301, 3], [5001, 5001]].map(([nType1, nType3]) => ({ nType1, nType3, nGold: 10 })),
  equip_merge: [[5301, 38], [5302, 38], [5311, 42]].map(([nBook, nBuilding]) => ({ nBook, nBuilding, nBNum: 1, nMat: 5001, nMNum: 4, nTreasure: 5051, nTNum: 2, nGold: 9 })),
  building_condition: [{ nType: 38, ...steps(0, 0, 1) }],
  science_condition: [{ nType: 40, ...steps(0, 0, 1) }],
  prop: [{ nType: 1, nOrder2: 5 }, { nType: 2, nOrder2: 4 }, { nType: 5301, strName: '指南' }],
});

const piece = (id: number, type: number, force: number, wit = 0, more: Partial<EquipmentData> = {}): EquipmentData =>
  Object.assign(new EquipmentData(id, type, 9, 9, -1, 1, force, wit, 0, 0, 0, 0, 0), more);

test('a mix takes stones by all attributes, gold by the one of the kind', () => {
  expect(planMix(piece(1, 1, 31, 4), piece(2, 1, 25))).toEqual({ stones: 40, gold: 14000000, gain: 4 });
  expect(planMix(new HorseEquipData(1, 801, 1, 9, 9, -1, 30, 0, 0), new HorseEquipData(2, 801, 1, 9, 9, -1, 30, 0, 0))).toEqual({ stones: 40, gold: 21000000, gain: 10 });
  expect(planMix(piece(1, 1, 9000), piece(2, 1, 9000)).gold).toBe(4000000000);
  expect([mixChance(12, 15), mixChance(40, 20)]).toEqual([77, 100]);
});

test('only what nobody wears is offered, the best first', () => {
  const pieces = [piece(1, 2, 0, 8), piece(2, 1, 5), piece(3, 1, 7), piece(4, 1, 5, 0, { nEnduring: 10 }), piece(5, 1, 99, 0, { nTieGen: 3 })];
  expect(mixable(pieces, 0, 0).map(({ nId }) => nId)).toEqual([3, 4, 2, 1]);
  expect(mixable(pieces, 1, 3).map(({ nId }) => nId)).toEqual([4, 2]);
});

test('each house blends its own things', () => {
  expect([sourcesOf(45), sourcesOf(47)]).toEqual([[5001], [5301, 5311]]);
  expect(blendInputs(5301, 4)).toEqual([{ type: 5301, num: 4 }, { type: 5301, num: 4 }, { type: 3, num: 4 }]);
});

test.each([
  [2, 3, 5301, 'Widget_GuideBookCanvas_onSelect', 3], [3, 2, 5301, 'Widget_GuideBookCanvas_onSelect_1', 3], [3, 3, 5302, 'Widget_GuideBookCanvas_onSelect', 6],
  [3, 3, 5301, undefined, undefined],
])('a workshop of level %i with the science at %i and the book %i: %s', (buildingLevel, nLevel, book, why, needed) => {
  ScinceDictModel.dictSciences = { 40: { nLevel } as never };
  PropDictModel.dictProp = { 5301: 1, 5302: 1, 5311: 1, 5001: 4, 5051: 2 };
  const workshop = { buildingType: 38, buildingLevel, scienceType: 40 };
  const refusal = hindrance(book, workshop);
  expect([refusal?.[0], refusal?.at(-1)]).toEqual([why, needed]);
  expect(booksFor(38)).toEqual([5301, 5302]);
  if (why) return;
  PropDictModel.dictProp[5051] = 1;
  expect(hindrance(book, workshop)).toEqual(['Widget_GuideBookCanvas_onSelect_2']);
});
