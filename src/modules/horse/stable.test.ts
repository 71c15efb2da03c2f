import { beforeEach, expect, test } from 'vitest';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { GeneralData } from '../../models/GeneralData';
import { HorseArrModel } from '../../models/HorseArrModel';
import { HorseData } from '../../models/HorseData';
import { PropDictModel } from '../../models/PropDictModel';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { entrantsFor, noneFor } from './entrants';
import { brokenHorseGear, readyToTrain } from './stable';

serveRules({
  horse_condition: [1, 2].map((nID) => ({ nID, nTopLv: 3, fUpgrade: `${nID}.9`, nHorsePic: nID })),
  horse_exp_condition: [2, 3].map((nLevel) => ({ nLevel, nRice: 200, nGold: 10, nTime: 60, nProp: nLevel === 3 ? { _: 150, $: { num: 2 } } : '' })),
  general_condition: [{ nID: 1, nGenPic: 4 }],
});
const general = (nId: number, more: Partial<GeneralData> = {}) => GeneralArrModel.pushGeneral(Object.assign(new GeneralData(), { nId, nCity: 1, nType: 1, nPos: nId, strName: `G${nId}` }, more));
const horse = (nId: number, nGenId: number, more: Partial<HorseData> = {}) => HorseArrModel.pushHorse(Object.assign(new HorseData(), { nId, nGenId, nType: 1, nLevel: 1, strName: `H${nId}` }, more));

beforeEach(() => {
  GeneralArrModel.clear();
  HorseArrModel.clear();
  Object.assign(UserInfoModel.objCity, { nId: 1, nRice: 500, nGold: 15 });
});

test('all train for the rice and the items that are there once; the top, the way and a missing item keep a horse back', () => {
  PropDictModel.dictProp = { 150: 1 };
  for (const id of [1, 2, 3, 4]) general(id);
  general(5, { nPos: -1 });
  UserInfoModel.objCity.nRice = 700;
  for (const id of [11, 12]) horse(id, 1);
  horse(21, 2, { nState: 1 });
  horse(22, 2, { nLevel: 3 });
  horse(31, 3, { nLevel: 2 });
  // There is rice for three.
  for (const id of [41, 42]) horse(id, 4);
  horse(51, 5);
  const ready = (): number[] => readyToTrain().map(({ nId }) => nId);
  expect(ready()).toEqual([11, 12, 41]);
  // And items for one.
  PropDictModel.dictProp = { 150: 3 };
  horse(32, 3, { nLevel: 2 });
  expect(ready()).toEqual([11, 12, 31]);
  UserInfoModel.objCity.nRice = 1000;
  expect(ready()).toEqual([11, 12, 31, 41, 42]);
});

test('only pieces that are broken, can be mended and are at home count', () => {
  const piece = (nEnduring: number, nDurMax: number) => ({ nEnduring, nDurMax });
  EquipmentDictModel.dictHorseEquip = { 1: piece(0, 9), 2: piece(0, 1), 3: piece(5, 9), 4: piece(0, 2), 5: piece(0, 9) } as never;
  general(1);
  general(2, { nPos: -3 });
  horse(11, 1, { nEquipWeapon: 1, nEquipBook: 2, nEquipGrocery: 3, nEquipShoes: 4 });
  horse(12, 1, { nEquipArmor: 5, nState: 2 });
  horse(21, 2, { nEquipArmor: 5 });
  expect(brokenHorseGear()).toBe(2);
});

test('who is free can go to a match; in the race his horse counts, with its rage and its plain gear', () => {
  general(1, { nForce: 70.9 });
  general(2, { nState: 2 });
  general(3, { nAdjutantFlag: 1 });
  general(4);
  horse(11, 1, { nLevel: 7, fForce: 10, nAtkAdd: 5, nAtkAdd_Sword: 100, bWater: true });
  horse(21, 2);
  expect(entrantsFor(ConstantGlobal.MATCH_HORSE)).toMatchObject([{ nId: 11, nGenId: 1, strName: 'H11', nLevel: 7, fForce: '18.0', picture: 'steed_1' }]);
  expect(entrantsFor(ConstantGlobal.MATCH_ATK)).toMatchObject([{ nId: 1, fForce: '70' }, { nId: 4 }]);
  // Whose only rider is away needs no other horse.
  const reasons = [noneFor(ConstantGlobal.MATCH_HORSE)];
  HorseArrModel.clear();
  expect([...reasons, noneFor(ConstantGlobal.MATCH_HORSE)]).toEqual(['HorseMatch_away', 'HorseMatch_none']);
});
