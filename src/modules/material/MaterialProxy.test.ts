import { beforeEach, expect, test, vi } from 'vitest';
import { GlobalMessage } from '../../core/GlobalMessage';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { EquipmentData } from '../../models/EquipmentData';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { HorseEquipData } from '../../models/HorseEquipData';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { MaterialEventType } from './MaterialEventType';
import { MaterialProxy } from './MaterialProxy';

const told: string[] = [];
const announced: unknown[] = [];
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation((text) => void told.push(text));
serveRules({
  equip: [{ nType: 1, nKind: 1, nWear: 20, nBind: 0, fForces: 1, fWit: 0, fPower: 0, fCommand: 0, fSpeed: 0 }] as never,
  horse_equip: [{ nType: 801, nKind: 1, nWear: 20, nBind: 0, fAttr: 1 }],
  material_merge: [{ nType1: 5301, nType3: 3, nGold: 10 }, { nType1: 5001, nType3: 5001, nGold: 10 }],
  material: [{ nType: 5301, nBuilding: 47, nLevel: 1 }, { nType: 5001, nBuilding: 45, nLevel: 1 }],
  equip_merge: [{ nBook: 5301, nBuilding: 38, nBNum: 1, nMat: 5001, nMNum: 4, nTreasure: 5051, nTNum: 2, nGold: 100 }],
});
void MaterialProxy.instance;
for (const event of [MaterialEventType.NET_COMM_EQUIPMENTMIX_REPLAY, MaterialEventType.NET_COMM_ARTIFICE_EQUIP_REPLAY, MaterialEventType.NET_COMM_EQUIPMENTTOBLEND_REPLAY, MaterialEventType.NET_COMM_EQUIPMENTTOMAKEUP_REPLAY]) {
  GEventDispatcher.instance.addEventListener(event, (param) => void announced.push(param), test);
}

beforeEach(() => {
  UserInfoModel.objCity.nId = 7;
  EquipmentDictModel.dictEquipment = { 1: new EquipmentData(1, 1, 20, 20, -1, 3, 10, 11, 12, 13, 14, 5, 0), 2: new EquipmentData(2, 1, 9, 9, -1, 1, 5, 4, 3, 2, 1, 0, 0) };
  EquipmentDictModel.dictHorseEquip = { 1: new HorseEquipData(1, 801, 3, 15, 20, -1, 30, 5, 0), 2: new HorseEquipData(2, 801, 1, 9, 9, -1, 31, 0, 0) };
  PropDictModel.dictProp = { 203: 100, 3: 5, 5001: 10, 5301: 10, 5051: 10 };
  told.length = announced.length = 0;
});

const gained = { nForce: 21, nWit: 22, nPower: 23, nCommand: 24, nQuick: 25 };

test.each([
  [1, gained, 'quenlor_data_249'], [-5, gained, 'Quenlor_Included_lucky'], [-4, { nForce: 10, nWit: 11, nPower: 12, nCommand: 13, nQuick: 14 }, 'quenlor_data_249_1'],
])('a mix that ends with %i uses the second piece up', (nResult, stats, why) => {
  reply('NET_COMM_EQUIPMENTMIX', { nCity: 99, nId: 1, nLv: 77, ...gained, nSubEquip: 2, nProp: 203, nResult });
  expect(EquipmentDictModel.dictEquipment).toMatchObject({ 1: { ...stats, nDurMax: 18, nEnduring: 18, nCombine: 6, nLv: 3 } });
  expect([Object.keys(EquipmentDictModel.dictEquipment), PropDictModel.dictProp[203], told, announced]).toEqual([['1'], 50, [why], [{ id: 1 }]]);
});

test('what horses wear wears out less', () => {
  reply('NET_COMM_ARTIFICE_EQUIP', { nCity: 99, nId: 1, nLv: 77, nAdd: 41, nSubEquip: 2, nProp: 203, nResult: 1 });
  expect(EquipmentDictModel.dictHorseEquip).toMatchObject({ 1: { nAdd: 41, nDurMax: 19, nEnduring: 15, nCombine: 6 } });
  expect([Object.keys(EquipmentDictModel.dictHorseEquip), PropDictModel.dictProp[203], announced]).toEqual([['1'], 60, [{ id: 1 }]]);
});

test('a mix that was refused, or of a piece that is not there, changes nothing', () => {
  for (const [nSubEquip, nResult] of [[2, -3], [2, 0], [8, 1]]) reply('NET_COMM_EQUIPMENTMIX', { nCity: 7, nId: 1, ...gained, nSubEquip, nProp: 203, nResult });
  expect([EquipmentDictModel.dictEquipment[1].nForce, Object.keys(EquipmentDictModel.dictEquipment), PropDictModel.dictProp[203]]).toEqual([10, ['1', '2'], 100]);
  expect([told, announced]).toEqual([['quenlor_data_249_2', 'quenlor_data_249_3'], []]);
});

test.each([
  ['books', 5301, [{ material: 5302, num: 3 }, { material: 5301, num: 2 }], { 5302: 3, 5301: 2, 5001: 10 }, { id: 5302, successNum: 3, failureNum: 2 }],
  ['iron, in vain', 5001, [{ material: 5001, num: 2 }], { 3: 5, 5301: 10, 5001: 6 }, { id: 0, successNum: 0, failureNum: 2 }],
])('blending %s', (_what, nMaterial, arrResult, left, outcome) => {
  reply('NET_COMM_EQUIPMENTTOBLEND', { nCity: 8, nResult: 1, nMaterial, arrResult });
  expect(announced).toEqual([]);
  reply('NET_COMM_EQUIPMENTTOBLEND', { nCity: 7, nResult: 1, nMaterial, arrResult });
  expect(PropDictModel.dictProp).toEqual({ 203: 100, 5051: 10, ...left });
  expect(announced).toEqual([outcome]);
});

test('equipment is made from a book, its material and treasures', () => {
  reply('NET_COMM_EQUIPMENTTOMAKEUP', { nCity: 7, nResult: 1, nBook: 5301, nEquipmentId: 44, nEquipmentType: 1 });
  expect([PropDictModel.dictProp, EquipmentDictModel.dictEquipment[44].nType, announced]).toEqual([{ 203: 100, 3: 5, 5001: 6, 5301: 9, 5051: 8 }, 1, [{ id: 44 }]]);
  for (const nResult of [-4, -9]) reply('NET_COMM_EQUIPMENTTOMAKEUP', { nCity: 7, nResult });
  expect(told).toEqual(['quenlor_data_187_4', 'quenlor_data_187_1']);
  // The server may know newer books than the rules here.
  reply('NET_COMM_EQUIPMENTTOMAKEUP', { nCity: 7, nResult: 1, nBook: 99, nEquipmentId: 45, nEquipmentType: 1 });
  expect(EquipmentDictModel.dictEquipment[45].nType).toBe(1);
});

test('what was forged in another city counts here', () => {
  reply('NET_COMM_EQUIPMENTFORGINGLIST', { city: 7, arr: [{ type: 5001, arr2: [{ nDBId: 1, nTime: 30, nMatNum: 2 }] }] });
  asked();
  for (const [nCity, nDBId] of [[7, 1], [8, 2]]) reply('NET_COMM_EQUIPMENTFORGECOMPLETE', { nCity, nDBId, nResult: 1 });
  expect([PropDictModel.dictProp[5001], asked()]).toEqual([12, [['NET_COMM_PROPHOLDING', undefined]]]);
});
