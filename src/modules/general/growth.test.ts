import { expect, test, vi } from 'vitest';
import { asked } from '../../net/testing/server';
import type { EquipmentData } from '../../models/EquipmentData';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { VeinDictModel } from '../../models/VeinDictModel';
import { openingCost } from '../../rules/adjutants';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { Alert } from '../../ui/alerts/Alert';
import { ascensionOf, dismiss, fly, freePlace } from './actions';
import { brokenPieces, levelCostOf, readyToRise } from './levelUp';
import { nextTitleOf } from './titles';

const item = (type: number, num: number) => ({ _: type, $: { num } });
const [PLAIN, LEGEND, DEMON, SKY] = [1, 2, 3, 4];
serveRules({
  general_condition: [{ nLengend: 0, nFly: 50 }, { nLengend: 1 }, { nEvil: 60 }, { nFly: 50, nSky: 70 }].map((rule, i) => ({ nID: i + 1, nUpgrade: '1.5', nTopLv: 100, ...rule })),
  general_exp_condition: [11, 61, 71, 111].map((nLevel) => ({ nLevel, nExperience: 1001, nGold: 3001, nProp: item(8, 2), nProp2: item(9, 1) })),
  general_title_condition: [[1, 100], [2, 250]].map(([nLevel, nArmnum]) => ({ nLevel, strName: `官${nLevel}`, nArmnum, nGold: 101, nExperience: 33, nProp: item(8, 3) })),
  channel: [{}, {}],
});
const general = (more: Partial<GeneralData>): GeneralData => Object.assign(new GeneralData(), { nId: 1, nType: PLAIN, nLevel: 10, nState: 0, nExp: 1, nCity: 1 }, more);

test('a level takes time, gold and items, until the highest', () => {
  expect(levelCostOf(general({}))).toEqual({ seconds: 3000, gold: 4501, items: [{ type: 8, num: 2 }, { type: 9, num: 1 }] });
  expect(levelCostOf(general({ nType: LEGEND, nExp: 9999 }))).toEqual({ seconds: 0, gold: 4501, items: [{ type: 8, num: 2 }] });
  expect(levelCostOf(general({ nLevel: 100 }))).toBeUndefined();
});

test('only those rise together who are idle and can pay one after the other, the highest first', () => {
  const all = [general({ nId: 1 }), general({ nId: 2, nType: LEGEND }), general({ nId: 3, nType: LEGEND, nLevel: 60 }), general({ nId: 4, nType: LEGEND, nState: 1 })];
  const rise = (gold: number, elixirs: number) => {
    PropDictModel.dictProp = { 8: elixirs };
    UserInfoModel.objCity.nGold = gold;
    const { ready, ...price } = readyToRise(all);
    return [ready.map(({ nId }) => nId), price.gold, price.items.get(8)];
  };
  expect([rise(9002, 4), rise(9001, 4), rise(9002, 3), rise(4500, 4)]).toEqual([[[3, 2], 9002, 4], [[3], 4501, 2], [[3], 4501, 2], [[], 0, undefined]]);
});

test('broken gear is counted on those who are at home', () => {
  const piece = (nEnduring: number, nDurMax: number) => ({ nEnduring, nDurMax }) as EquipmentData;
  EquipmentDictModel.dictEquipment = { 1: piece(0, 20), 2: piece(3, 20), 3: piece(0, 1), 4: piece(0, 30) };
  expect(brokenPieces([general({ nEquipWeapon: 1, nEquipBook: 2, nEquipShoes: 3, nEquipArmor: 4 }), general({ nState: 2, nEquipWeapon: 1 })])).toBe(2);
});

test.each([
  ['a god from 70', PLAIN, 70, 0, 'fly'], ['not before', PLAIN, 69, 2, undefined], ['a demon with all meridians', DEMON, 60, 2, 'fly'], ['not with one', DEMON, 70, 1, undefined],
  ['heaven from 110', SKY, 110, 0, 'sky'], ['a god until then', SKY, 109, 0, 'fly'],
])('%s', (_, nType, nLevel, vein, rises) => {
  VeinDictModel.dictVein = { 1: { vein } } as any;
  expect(ascensionOf(general({ nType, nLevel }))).toBe(rises);
  expect(ascensionOf(general({ nType, nLevel, nState: 2 }))).toBeUndefined();
});

test('nobody leaves for good with soldiers, a horse or adjutants, nor becomes a god among his soldiers', () => {
  vi.spyOn(Alert, 'confirm').mockImplementation((_question, yes) => void yes());
  const told = vi.spyOn(Alert, 'showMsg').mockReturnValue();
  VeinDictModel.dictVein = {};
  PropDictModel.dictProp = { [C.PROP_FEISHENGSHENSHUI]: 1 };
  const led = { nArmType: 1, nArmsNum: 9 };
  for (const more of [led, { nHorse: 5 }, { adjutants: [3] }, {}]) dismiss(general(more), () => {});
  for (const more of [led, {}]) fly(general({ nLevel: 70, ...more }));
  expect([asked().map(([name]) => name), told.mock.calls.length]).toEqual([['NET_COMM_GENERALDISMANTLE', 'NET_COMM_GENERAL_REBORN'], 3]);
});

test('a place is free where nobody of the city stands', () => {
  UserInfoModel.objCity.nId = 1;
  GeneralArrModel.arrGenerals = [0, 1, 3, -1].map((nPos, i) => general({ nId: i, nPos }));
  expect([freePlace(false), freePlace(true)]).toEqual([2, -2]);
  GeneralArrModel.arrGenerals = Array.from({ length: 12 }, (_, nPos) => general({ nPos }));
  expect([freePlace(false), freePlace(true)]).toEqual([undefined, -1]);
});

test('titles and places for adjutants have their price', () => {
  expect(nextTitleOf(general({ nTitleLevel: 1 }))).toEqual({ name: '官2', arms: 250, gold: 151, exp: 49, item: { type: 8, num: 4 } });
  expect(nextTitleOf(general({ nTitleLevel: 2 }))).toBeUndefined();
  expect([3, 4, 5, 2, 1].map((type, open) => openingCost(open, type))).toEqual([0, 15, 25, 35, 45]);
});
