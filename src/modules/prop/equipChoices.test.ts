import { beforeEach, expect, test, vi } from 'vitest';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { SkillDictModel } from '../../models/SkillDictModel';
import { serveRules } from '../../models/testing/rules';
import { UniqueData } from '../../models/UniqueData';
import { WingEquipData } from '../../models/WingEquipData';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { LangPack2 } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { GlobalMessage } from '../../core/GlobalMessage';
import { HorseDataCache } from '../horse/HorseDataCache';
import { ShopUtils } from '../shop/ShopUtils';
import { candidates } from './equipChoices';
import { PropDataCache as Kind } from './PropDataCache';
import { stonesFor, touchSocket } from './sockets';

const item = (nType: number, nKind: number, more: object = {}) => ({ nType, strName: `宝${nType}`, nKind, nPic: nType, nSubKind: 0, nPropKind: 0, nOrder2: 0, ...more });
const gear = (nType: number, nLevel: number, nBind = 0) => ({ nType, nKind: 1, nLevel, nBind, nWear: 20, fForces: 1, fWit: 1, fPower: 1, fCommand: 1, fSpeed: 1, fAttr: 1 });
const wing = (nType: number, nKind: number) => ({ nType, nKind, nForce: 1, nWit: 1, nPower: 1, nCommand: 1, nSpeed: 1, fForceAdd: 1, fWitAdd: 1, fPowerAdd: 1, fCommAdd: 1, fSpeedAdd: 1 });
const gem = (nType: number, nSubKind: number, nPropKind: number, nOrder2: number) => item(nType, 11, { nSubKind, nPropKind, nOrder2 });
serveRules({
  prop: [
    ...[1101, 1102, 1801, 1802].map((type) => item(type, 5)), item(7040, 6), item(821, 6), item(822, 6), item(7501, 8), item(300, 12), item(301, 12), item(400, 13),
    gem(9101, 26, 47, 5), gem(9102, 26, 47, 2), gem(9501, 26, 51, 9), gem(9502, 26, 230, 1), gem(9803, 27, 233, 1), item(C.PROP_DAKONGCHUI, 5), item(C.PROP_JINGANGCHUI, 5),
  ],
  equip: [gear(1101, 1), gear(1102, 50)], horse_equip: [gear(1801, 1, 1), gear(1802, 9)],
  wing_condition: [wing(300, 1), wing(301, 1)], god_equip_condition: [wing(400, 2)],
  general_condition: [{ nID: 3, nAttackType: 2 }], unique_skill_condition: [{ nType: 1, nKind: 2, strName: '', nPic: 1 }, { nType: 2, nKind: 3, strName: '', nPic: 1 }],
} as never);
const told: string[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key, ...args) => [key, ...args].join(' '));
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'showMsg').mockImplementation((text) => void told.push(text));
vi.spyOn(Alert, 'show').mockImplementation((text, answer) => (told.push(text), answer?.(Alert.YES)));
vi.spyOn(ShopUtils, 'open').mockImplementation((tab, type) => void told.push(`shop ${tab} ${type}`));
vi.spyOn(GeneralArrModel, 'getGeneralById').mockImplementation((id) => (id === 7 ? { nId: 7, nType: 3, nLevel: 10 } : undefined) as never);
beforeEach(() => {
  told.length = 0;
  PropDictModel.dictProp = {};
});

const ids = (kind: number): number[] => candidates(kind, 7).map(({ id }) => id);

test('of what nobody wears the best comes first, also what does not fit yet', () => {
  for (const [id, type] of [[1, 1101], [2, 1101], [3, 1102], [4, 1101]]) EquipmentDictModel.equipmentIncrease(id, type);
  Object.assign(EquipmentDictModel.dictEquipment[2], { nEnduring: 30 });
  Object.assign(EquipmentDictModel.dictEquipment[3], { nForce: 9 });
  Object.assign(EquipmentDictModel.dictEquipment[4], { nTieGen: 5 });
  for (const [id, type, general, horse] of [[1, 300, -1, -1], [2, 301, -1, -1], [3, 301, 5, -1], [4, 301, -1, 5]]) WingEquipDictModel.dictWing[id] = new WingEquipData(id, type, 1, general, horse, 0, 0);
  WingEquipDictModel.dictHorseWing[9] = new WingEquipData(9, 400, 1, -1, -1, 0, 0);
  SkillDictModel.dictUnique = { 1: new UniqueData(1, 0, 1, 1), 2: new UniqueData(2, 0, 1, 5), 3: new UniqueData(3, 0, 2, 1), 4: new UniqueData(4, 8, 1, 9) };
  PropDictModel.dictProp = { 7040: 1, 821: 1, 822: 2, 7501: 1 };
  expect([Kind.WEAPON_TYPEID, Kind.GENERAL_WING_TYPEID, 10016, 10017, Kind.UNIQUE_TYPEID, 17, Kind.SKILL_TYPEID, Kind.PET_TYPEID].map(ids))
    .toEqual([[3, 2, 1], [2, 1], [9], [2, 1], [2, 1], [3], [822, 821], [7501]]);
});

test('who is too weak cannot wear a thing; a horse needs a tamer for some', () => {
  EquipmentDictModel.dictEquipment = {};
  EquipmentDictModel.equipmentIncrease(1, 1102);
  EquipmentDictModel.horseEquipIncrease(2, 1801);
  EquipmentDictModel.horseEquipIncrease(3, 1802);
  HorseArrModel.arrHorses = [{ nId: 4, nGenId: 7, nLevel: 80 }, { nId: 5, nGenId: 7, nLevel: 8 }] as never[];
  HorseDataCache.instance.addCurrentHorse(7, 5);
  const taken = vi.fn();
  const take = (kind: number, at = 0, general = 7): void => candidates(kind, general)[at].take!(taken);
  take(1);
  take(11, 1);
  take(11);
  expect([told, taken.mock.calls.length]).toEqual([['Widget_EquipmentItem_onClick 宝1102 宝1102', 'Widget_HorseEquipItem 宝1802 宝1802', 'Widget_HorseEquipItem_1 宝1801', 'shop 9 141'], 0]);
  PropDictModel.dictProp = { [C.PROP_XUNMAGAOSHOU]: 1 };
  take(11);
  take(1, 0, 0);
  expect(taken.mock.calls.length).toBe(2);
});

test('stones fit their kind of gear', () => {
  PropDictModel.dictProp = { 9101: 1, 9102: 1, 9501: 1, 9502: 1, 9803: 1 };
  expect([1, 5, 21, 23].map(stonesFor)).toEqual([[9102, 9101], [9502, 9501], [], [9803]]);
});

test.each([
  ['the next one, without drills', 1, -1, 1, 29, ['Widget_InlayCanvas_OpenHole_Shop 30 宝5701', 'shop 5 5701']],
  ['the next one', 1, -1, 1, 30, ['Widget_InlayCanvas_OpenHole 30 宝5701', 'open']],
  ['a later one', 2, -1, 1, 999, ['Widget_InlayCanvas_OpenAhead']],
  ['an open one', 0, -1, 1, 0, ['choose']],
  ['one with a stone, without a hammer', 0, 9101, 1, 0, ['Widget_InlayCanvas_Shop 宝9101 宝5704', 'shop 5 5704']],
])('a touch on a socket: %s', (_, index, stone, holes, drills, says) => {
  PropDictModel.dictProp = { [C.PROP_DAKONGCHUI]: drills };
  touchSocket(index, stone, holes, false, { takeOff: (type) => told.push(`off ${type}`), choose: () => told.push('choose'), open: () => told.push('open') });
  expect(told).toEqual(says);
});
