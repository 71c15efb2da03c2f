import { beforeEach, expect, test, vi } from 'vitest';
import { Logger } from '../platform/Logger';
import { WorldTimer } from '../core/WorldTimer';
import { AdjutantDictModel } from './AdjutantDictModel';
import { ArmyData } from './ArmyData';
import { ArmyDictModel } from './ArmyDictModel';
import { DataCtrl_Jewel } from './DataCtrl_Jewel';
import { Data_CommandingRoom } from './Data_CommandingRoom';
import { EquipmentDictModel } from './EquipmentDictModel';
import { GeneralArrModel } from './GeneralArrModel';
import { HorseArrModel } from './HorseArrModel';
import { PropDictModel } from './PropDictModel';
import { SkillDictModel } from './SkillDictModel';
import { generalRecord, serveGeneralRules } from './testing/generals';
import { UserInfoModel } from './UserInfoModel';

const hall = Data_CommandingRoom.instance;
const general = (id: number) => GeneralArrModel.getGeneralById(id)!;
const warn = vi.spyOn(Logger, 'warn').mockReturnValue();

serveGeneralRules();

beforeEach(() => {
  for (const model of [GeneralArrModel, HorseArrModel, EquipmentDictModel, AdjutantDictModel, PropDictModel, SkillDictModel, DataCtrl_Jewel.instance]) model.clear();
  UserInfoModel.arrTimerGeneral = [];
  UserInfoModel.nTreasureAtkUp = 0;
  UserInfoModel.objCity.nId = 1;
  UserInfoModel.objCity.nGold = 10000;
  warn.mockClear();
});

test('a listed general has bare attributes, the soldiers of level and title, and his running training', () => {
  hall.updatePos([generalRecord(1, { nTitleLevel: 2, nDelay: 100 })]);
  expect(general(1)).toMatchObject({ nBaseForce: 57, nForce: 57, nPower: 57, nArmsMax: 200, nTotalExp: 2000, nExp: 1950, nRestTime: 100 });
  hall.updatePos([generalRecord(1, { nDelay: 90 })]);
  expect(UserInfoModel.arrTimerGeneral).toEqual([general(1)]);
  expect([general(1).reduceTime(), general(1).nExp]).toEqual([89, 1956]);
});

test('attribute stones count from twelve placed generals on; power reads as a whole number and keeps its fraction', () => {
  hall.updatePos(Array.from({ length: 12 }, (_, i) => generalRecord(i + 1, { nPos: i })));
  for (const nKind of [31, 33]) {
    // Levels 8 and 7: 15 percent, without the bonus of a full set.
    DataCtrl_Jewel.instance.onStoneTakeOnReturn({ nKind, nPos: 0, nStoneType: 600 + 10 * (nKind - 30) + 7 });
    DataCtrl_Jewel.instance.onStoneTakeOnReturn({ nKind, nPos: 1, nStoneType: 600 + 10 * (nKind - 30) + 6 });
    hall.stoneChangeByKind(nKind);
  }
  expect([general(1).nForce, general(1).nPower]).toEqual([65.55, 65]);
  general(1).nPower += 1;
  expect(general(1).stats[2]).toBe(66.55);
  general(12).nPos = -1;
  hall.stoneChangeAll();
  expect([general(1).nForce, general(1).nPower]).toEqual([57, 58]);
});

test('training takes gold and items, and its end brings growth by level, stars and soldiers', () => {
  hall.updatePos([generalRecord(1, { nStar: 2 })]);
  PropDictModel.dictProp = { 200: 5 };
  hall.upgradeGen(1, 600);
  expect(UserInfoModel.objCity.nGold).toBe(10000 - 202);
  expect(PropDictModel.dictProp).toEqual({ 200: 2 });
  hall.addExpBall(1, general(1).nExp + 50);
  expect(general(1).nRestTime).toBe(500);
  hall.upgradeComplete(1, 7);
  expect(general(1)).toMatchObject({ nState: 0, nLevel: 2, nExp: 7, strEndTime: '', nBaseForce: 63, nForce: 63, nArmsMax: 250, nTotalExp: 3000 });
  hall.cancelUpGen(1, 3);
  expect(PropDictModel.dictProp).toEqual({ 200: 5 });
});

test.each([
  { taken: [], free: 0 },
  { taken: [0, 1, 3], free: 2 },
  { taken: [...Array(12).keys(), -1, -2], free: -3 },
  { taken: [...Array(26).keys()].map((i) => i - 14), free: 99 },
])('with $taken taken a new general goes to $free', ({ taken, free }) => {
  hall.updatePos(taken.map((nPos, i) => generalRecord(i + 1, { nPos })));
  expect(hall.getEmptyPos()).toBe(free);
});

test('a treasure raises its own total and reaches every general once', () => {
  hall.updatePos([generalRecord(1), generalRecord(2, { nCity: 9 })]);
  hall.treasureAdd(8001);
  hall.updateTreasures();
  hall.treasureAdd(8002);
  expect([general(1).nForce, general(2).nForce, general(1).nBaseForce, general(1).nQuick]).toEqual([77, 77, 57, 30]);
  hall.newEmployee(3, 3, 1);
  expect(general(3)).toMatchObject({ nForce: 77, nBaseForce: 57, nCity: 1, nLevel: 1, nArmsMax: 150, adjutantOpenNum: 1 });
});

test('an adjutant gives what the server says, and once he changes a share of his own attribute, and more for what he is ahead; his leaving dismisses the troops', () => {
  const records = [generalRecord(1, { nArmType: 2, nArmsNum: 30 }), generalRecord(2, { nAdjutantFlag: 1, nGenId: 1, nAddType: 512, nAddNum: 4, nAssistArm: 10 })];
  hall.getAdjutant(records);
  hall.updatePos(records);
  expect(general(1)).toMatchObject({ nQuick: 34, nArmsMax: 160 });
  expect(general(1).adjutants[10]).toBe(2);
  general(2).nQuick += 30;
  expect(general(1).nQuick).toBe(42);
  // All this was only the rest of what the server knew when it listed them.
  hall.believeAdjutants();
  expect(general(1).nQuick).toBe(34);
  hall.adjutantUnload(1, 10);
  expect(general(1)).toMatchObject({ nQuick: 30, nArmsMax: 150, nArmType: 0, nArmsNum: 0, adjutantNum: 0 });
  expect([general(2).nAdjutantFlag, AdjutantDictModel.dictAdjutant]).toEqual([0, {}]);
});

test('a second piece of a kind changes nothing, one in a place of awakening adds to the first', () => {
  hall.updatePos([generalRecord(1)]);
  for (const id of [11, 12, 13]) EquipmentDictModel.equipmentIncrease(id, 1);
  for (const [id, pos] of [[11, 0], [12, 0], [13, 1]]) {
    Object.assign(EquipmentDictModel.dictEquipment[id], { nTieGen: 1, nPos: pos });
    hall.genTieUpEquipment(1, id, pos);
  }
  expect(general(1)).toMatchObject({ nEquipWeapon: 11, nForce: 59, nWit: 50 });
  EquipmentDictModel.dictEquipment[11].nEnduring = 0;
  expect(general(1).needRepair()).toBe(true);
  hall.updateEquipments();
  expect(general(1)).toMatchObject({ nEquipWeapon: 11, nForce: 58 });
});

test('a battle costs soldiers, brings experience as training time, and sends skills to rest by the clock of the server', () => {
  WorldTimer.initTime(1e12);
  hall.updatePos([generalRecord(1, { nArmType: 1, nArmsNum: 50 }), generalRecord(2, { nCity: 9, nArmType: 1, nArmsNum: 50 })]);
  hall.addExpBall(1, 10);
  hall.speedUpGen(1, 500);
  ArmyDictModel.dictArmy = { 1: Object.assign(new ArmyData(), { nNumber: 80 }) };
  hall.skillTieUpResult(1, 70, 300, 0);
  const result = { nExp: 40, nArmsNum: 0, arrPet: [], arrSkill: [{ nSkillId: 70, nSkillMark: 1e9 - 80 }, { nSkillId: 71, nSkillMark: 1e9 }] };
  hall.genWarResult([{ nId: 99, ...result }, { nId: 1, ...result }, { nId: 2, ...result }]);
  expect(ArmyDictModel.dictArmy[1].nNumber).toBe(30);
  expect(general(1)).toMatchObject({ nArmType: 0, nArmsNum: 0, nRestTime: 440, nServerExp: 40, arrSkill: [70] });
  expect(SkillDictModel.dictSkill[70].nDelay).toBeCloseTo(400, 0);
  // After a contest most of them are with him again.
  hall.genWarResult([{ nId: 1, ...result, nArmsNum: 40 }]);
  expect([ArmyDictModel.dictArmy[1].nNumber, general(1).nArmType]).toEqual([70, 1]);
});

test('a rebirth changes type and name and starts at level 1 with all soldiers gone', () => {
  hall.updatePos([generalRecord(1, { nLevel: 80, nTitleLevel: 3, nForce: 300, nArmType: 1, nArmsNum: 50, nDelay: 30, nAwakenLevel: 2 })]);
  hall.rebornGen(1, 900, 1);
  expect(general(1)).toMatchObject({ nType: 1001, strName: '武将1001', nLevel: 1, nForce: 57, nArmsMax: 290, nArmType: 0, nArmsNum: 0, nExp: 900, strEndTime: '' });
  hall.rebornGen(1, 5, 3);
  expect(general(1).nType).toBe(1001);
});

test('whoever or whatever is unknown or no number is logged and changes nothing', () => {
  hall.updatePos([generalRecord(1, { nDelay: 50 })]);
  const before = JSON.stringify(general(1));
  const broken: [string, () => void][] = [
    ['an unknown general', () => hall.upgradeComplete(7, 100)],
    ['a text for a number', () => hall.upgradeComplete(1, 'abc' as never)],
    ['an unknown type', () => hall.updatePos([generalRecord(1, { nType: 5000, nForce: 1 })])],
    ['a broken record', () => hall.updatePos([generalRecord(1, { nForce: 'x' as never, nLevel: 9 })])],
    ['a general without rules', () => hall.newEmployee(8, 5000, 0)],
    ['an unknown piece', () => hall.genTieUpEquipment(1, 12345, 0)],
    ['an unknown horse', () => hall.genTieUpHorse(1, 12345, 0)],
    ['a treasure without a rule', () => hall.treasureAdd(4)],
    ['a rebirth into nothing', () => hall.rebornGen(1, 0, 2)],
    ['stats that are none', () => hall.setVein(1, NaN, 0, 0, 0, 0)],
  ];
  for (const [what, reply] of broken) {
    warn.mockClear();
    reply();
    expect(JSON.stringify(general(1)), what).toBe(before);
    expect(warn, what).toHaveBeenCalled();
  }
  hall.updatePos([]);
  expect([GeneralArrModel.arrGenerals.length, JSON.stringify(general(1))]).toEqual([1, before]);
});
