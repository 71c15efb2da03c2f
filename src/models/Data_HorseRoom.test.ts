import { beforeEach, expect, test } from 'vitest';
import { WorldTimer } from '../core/WorldTimer';
import { asked } from '../net/testing/server';
import { Data_CommandingRoom } from './Data_CommandingRoom';
import { Data_HorseRoom } from './Data_HorseRoom';
import { EquipmentDictModel } from './EquipmentDictModel';
import { GeneralArrModel } from './GeneralArrModel';
import { HorseArrModel } from './HorseArrModel';
import { PropDictModel } from './PropDictModel';
import { generalRecord, horseRecord, serveGeneralRules } from './testing/generals';
import { UserInfoModel } from './UserInfoModel';

const stable = Data_HorseRoom.instance;
const hall = Data_CommandingRoom.instance;
const horse = (id: number) => HorseArrModel.getHorseById(id)!;
const NOW = 1.7e9;

serveGeneralRules();

beforeEach(() => {
  GeneralArrModel.clear();
  HorseArrModel.clear();
  EquipmentDictModel.clear();
  UserInfoModel.dictTimerHorse = {};
  WorldTimer.initTime(NOW * 1000);
  hall.updatePos([generalRecord(1)]);
});

test('the list tells how much water and training a horse has left, and keeps the record that views hold', () => {
  stable.updateHorse([
    horseRecord(1, { nWaterTime: NOW + 90, bUpgrade: 1, nUpTime: 50, nState: 1 }),
    horseRecord(2, { nWaterTime: NOW - 5, nUpTime: 50 }),
  ]);
  const first = horse(1);
  expect(first).toMatchObject({ bWater: true, nRestTime: 150, nState: 1 });
  expect(first.nWaterTime).toBeCloseTo(90, 0);
  expect(horse(2)).toMatchObject({ bWater: false, nWaterTime: 0, nRestTime: 0 });
  expect(Object.values(UserInfoModel.dictTimerHorse)).toEqual([first]);
  stable.updateHorse([horseRecord(1, { nLevel: 4 })]);
  expect([horse(1) === first, first.nLevel, HorseArrModel.arrHorses.length]).toEqual([true, 4, 2]);
});

test('training rests on a campaign and without a rider; who is back asks how far it has come', () => {
  asked();
  stable.updateHorse([horseRecord(1, { nGenId: 1 })]);
  hall.updateHorses();
  stable.horseTrain(1, 100);
  const states: number[] = [];
  for (const step of [
    () => stable.horseCampaign([1, 99]),
    () => stable.horseWithdraw([1]),
    () => stable.removeHorse(1),
    () => stable.rideHorse(horse(1)),
    () => stable.horseTrainComplete(1),
  ]) {
    step();
    states.push(horse(1).nState);
  }
  expect(states).toEqual([2, 1, 0, 1, 0]);
  expect(asked().map(([name]) => name)).toEqual(['NET_COMM_HORSEINFO']);
  expect(horse(1)).toMatchObject({ nGenId: -1, nLevel: 2, fForce: 12, fPower: 6, bAutoUp: false });
  expect(GeneralArrModel.getGeneralById(1)).toMatchObject({ nHorse: -1, nForce: 57 });
});

test('water strengthens the horse and not its gear, and the rider loses exactly what he had', () => {
  stable.newHorse(1, 1, 0);
  EquipmentDictModel.horseEquipIncrease(5, 801);
  Object.assign(EquipmentDictModel.dictHorseEquip[5], { nAdd: 2, nTieHorse: 1 });
  const change = stable.equipTieUp(1, 5);
  expect(change).toEqual({ gen: -1, type: 1, value: 2 });
  Object.assign(horse(1), { nGenId: 1, nPos: 0 });
  hall.genTieUpHorse(1, 1, 0);
  const rider = GeneralArrModel.getGeneralById(1)!;
  expect([rider.nHorse, rider.nForce]).toEqual([1, 69]);
  hall.horseWaterDrinkResult(1, 1);
  stable.horseDrink(1, 60);
  expect(rider.nForce).toBe(72);
  hall.horseTieOffResult(1, 1);
  expect([rider.nHorse, rider.nForce, horse(1).nGenId]).toEqual([-1, 57, -1]);
});

test('gear: a worn out piece fills its place and adds nothing, a taken place stays, upgrades, sockets and stones', () => {
  stable.newHorse(1, 1, 0);
  for (const id of [5, 6]) EquipmentDictModel.horseEquipIncrease(id, 801);
  const [worn, good] = [5, 6].map((id) => EquipmentDictModel.dictHorseEquip[id]);
  worn.nEnduring = 0;
  expect(stable.equipTieUp(1, 5)).toBeNull();
  expect(stable.equipTieUp(1, 6)).toMatchObject({ value: 12 });
  expect(horse(1)).toMatchObject({ nEquipWeapon: 5, nAtkAdd: 0 });
  expect(horse(1).needRepair()).toBe(true);

  Object.assign(good, { nAdd: 25, nLv: 1 });
  expect([good.updgradeGold(), good.upgradeProp(), good.upgradePropties()]).toEqual([3250, 29, 3]);
  good.nAdd = 8;
  expect(good.upgradeProp()).toBe(1);

  PropDictModel.dictProp = { 5705: 200 };
  const prices = [0, 1, 2].map(() => {
    const before = PropDictModel.dictProp[5705];
    stable.equipOpen(6);
    return before - PropDictModel.dictProp[5705];
  });
  expect(prices).toEqual([1, 30, 100]);
  good.nStoreArr = [300, 5501, 601];
  stable.equipStoneTakeOff(6, 5501);
  expect([good.nStoreArr, good.nAdd]).toEqual([[300, 601, -1], 4]);
  stable.equipInlay(6, 300);
  stable.equipInlay(6, 300);
  expect([good.nStoreArr, good.nAdd]).toEqual([[300, 601, 300], 13]);
});
