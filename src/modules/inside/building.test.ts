import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { countDown } from '../../models/countDown';
import { PropDictModel } from '../../models/PropDictModel';
import { SoulPetModel } from '../../models/SoulPetModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import { asked, reply as receive } from '../../net/testing/server';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { LangPack2 } from '../../rules/LangPack2';
import { OutsideProxy } from '../outside/OutsideProxy';
import { ShopUtils } from '../shop/ShopUtils';
import { mayBuild, queueLimit } from './buildQueue';
import { InsideEventType } from './InsideEventType';
import { InsideProxy } from './InsideProxy';

vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
const told = vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation(() => undefined as never);
vi.spyOn(ShopUtils, 'show').mockImplementation(() => {});
void InsideProxy.instance;
void OutsideProxy.instance;

const HOME = 77;
const land = (id: number) => BuildingArrModel.getInstance().dictBuildings[id];

beforeEach(() => {
  UserInfoModel.clearCityTimers();
  UserInfoModel.dictTimerProp = {};
  UserInfoModel.objCity.moveTo(HOME);
  BuildingArrModel.getInstance().dictBuildings = {};
  told.mockClear();
  receive('NET_COMM_BUILDINGINFO', { cityId: HOME, arrayBuilding: [{ nDBId: 1, nBuildingId: 0, nType: 16, nLevel: 3, nstate: 0, nDelay: 0 }] });
});

test('a building is built, upgraded, hastened and done', () => {
  receive('NET_COMM_NEWBUILDING', { nCityId: HOME, nDBId: 2, nBuildingId: 4, nType: 17, nDelay: 60 });
  expect(land(4)).toMatchObject({ nBuildingType: 17, nLevel: 0, nState: 1, nRestTime: 60 });
  receive('NET_COMM_BUILTSPEEDUP', { nCityId: HOME, nDBId: 2, nBuildingId: 4, nPropId: 9, nNum: 1, nDelay: 5 });
  expect(land(4)!.nRestTime).toBe(5);
  // Whom nothing keeps waiting any more asks at once, and once.
  asked();
  receive('NET_COMM_BUILTSPEEDUP', { nCityId: HOME, nDBId: 2, nBuildingId: 4, nPropId: 9, nNum: 1, nDelay: 0 });
  countDown();
  expect(asked().map(([name]) => name)).toEqual(['NET_COMM_UPGRADCOMPLETE']);
  // The server's clock is behind: the rest counts down once more.
  receive('NET_COMM_UPGRADCOMPLETE', { nCityId: HOME, nDBId: 2, nBuildingId: 4, nResult: -1, nDelay: 2 });
  expect(land(4)).toMatchObject({ nLevel: 0, nRestTime: 2 });
  receive('NET_COMM_UPGRADCOMPLETE', { nCityId: HOME, nDBId: 2, nBuildingId: 4, nResult: 1 });
  expect(land(4)).toMatchObject({ nLevel: 1, nState: 0 });
});

test('a beast\'s altar whose construction is cancelled can be chosen again', () => {
  const altar = { nCityId: HOME, nDBId: 2, nBuildingId: 4 };
  receive('NET_COMM_NEWBUILDING', { ...altar, nType: C.BUILDING_BAIHU, nDelay: 60 });
  asked();
  receive('NET_COMM_BUILTCANCEL', altar);
  expect(asked().map(([name]) => name)).toContain('NET_COMM_BUILDING_PET_ALTAR_INFO');
  receive('NET_COMM_BUILDING_PET_ALTAR_INFO', { arr: [{ nCity: HOME + 1, nType: C.BUILDING_BAIHU, nLevel: 1, nDBId: 2, nStatus: 0 }] });
  expect([2, 3].map((id) => SoulPetModel.instance.getPetBuildCityById(id))).toEqual([HOME + 1, HOME]);
  receive('NET_COMM_BUILDING_PET_ALTAR_INFO', { arr: [] });
  expect([land(4), SoulPetModel.instance.hasPetBuild(C.BUILDING_BAIHU)]).toEqual([undefined, false]);
});

test('each value of an answer has its own place', () => {
  const stocks = { nGold: 11, nRice: 12, nWood: 13, nIron: 14, nGoldOutput: 15, nRiceOutput: 16, nWoodOutput: 17, nIronOutput: 18, nPopulation: 19, nPopulatSpare: 20, nLoyal: 21 };
  receive('NET_COMM_SOURCEINFO', { cityId: HOME, ...stocks });
  expect(UserInfoModel.objCity).toMatchObject(stocks);
  receive('NET_COMM_BUILDINGINFO', { cityId: HOME, arrayBuilding: [{ nDBId: 31, nBuildingId: 104, nType: 2, nLevel: 5, nstate: 1, nDelay: 90 }] });
  expect(land(104)).toMatchObject({ nDBId: 31, nBuildingType: 2, nLevel: 5, nState: 1, nRestTime: 90 });
  PropDictModel.dictProp = { 9: 7 } as never;
  receive('NET_COMM_BUILTSPEEDUP', { nCityId: HOME, nDBId: 31, nBuildingId: 104, nPropId: 9, nNum: 3, nDelay: 40 });
  expect([PropDictModel.dictProp[9], land(104)!.nRestTime]).toEqual([4, 40]);
  receive('NET_COMM_RESOURCECOLLECT_APPOINT', { nResult: 1, cityId: HOME, nBuildingId: 104, nHarvestTime: 5000 });
  expect(land(104)!.nHarvestTime).toBe(5_000_000);
});

test('an answer for a city that the player has left changes nothing here, but the bag may have paid', () => {
  asked();
  receive('NET_COMM_NEWBUILDING', { nCityId: HOME + 1, nDBId: 3, nBuildingId: 5, nType: 17, nDelay: 60 });
  receive('NET_COMM_UPGRADEBUILDING', { nCityId: HOME + 1, nDBId: 1, nBuildingId: 0, nResult: 1, nDelay: 60 });
  receive('NET_COMM_DISMANTLEBUILDING', { nCityId: HOME + 1, nDBId: 1, nBuildingId: 0 });
  expect(land(5)).toBeUndefined();
  expect(land(0)).toMatchObject({ nLevel: 3, nState: 0 });
  expect(asked().map(([name]) => name)).toContain('NET_COMM_PROPHOLDING');
});

test.each([[-22, 'quenlor_data_18_1'], [-100, 'quenlor_data_LockerPw'], [-1, 'quenlor_data_18_2']])('a refusal %i to dismantle is explained', (nDBId, why) => {
  receive('NET_COMM_DISMANTLEBUILDING', { nCityId: HOME, nDBId, nBuildingId: 0 });
  expect(told.mock.calls.flat()).toContain(why);
  expect(land(0)).toBeDefined();
});

test('a payment shows at once; after a refusal the stocks are asked for', () => {
  const shown = vi.fn();
  GEventDispatcher.instance.addEventListener(InsideEventType.NET_COMM_SOURCEINFO_REPLAY, shown, shown);
  UserInfoModel.objCity.sourceReduce(5, 0, 0, 0);
  expect(shown).toHaveBeenCalledOnce();
  asked();
  receive('NET_COMM_UPGRADEBUILDING', { nCityId: HOME, nDBId: 1, nBuildingId: 0, nResult: -1 });
  expect(asked()).toEqual([['NET_COMM_SOURCEINFO', undefined]]);
});

test('a move takes its porters only when it succeeds', () => {
  PropDictModel.dictProp = { [C.PROP_BANQIANDUI]: 1 } as never;
  receive('NET_COMM_BUILDING_EXCHANGE', { nDBId: 1, nBuildingId: 6, nResult: -10000 });
  expect(PropDictModel.bHavePorpByType(C.PROP_BANQIANDUI)).toBe(true);
  receive('NET_COMM_BUILDING_EXCHANGE', { nDBId: 1, nBuildingId: 6, nResult: 1 });
  expect(PropDictModel.bHavePorpByType(C.PROP_BANQIANDUI)).toBe(false);
});

test.each([[0, [], 3], [25, [], 5], [25, [C.PROP_JIANZHUDUI], 8], [9, [C.PROP_JIANZHUDUI, C.PROP_JINYUEKA], 7]])('a prefecture of level %i with %j builds %i at once', (level, items, limit) => {
  UserInfoModel.objCity.nSatrapLv = level;
  for (const item of items) UserInfoModel.dictTimerProp[item] = 1 as never;
  expect(queueLimit('new')).toBe(limit);
  const works = UserInfoModel.dictTimerCommand;
  while (works.length < limit - 1) works.push({} as never);
  expect(mayBuild('new')).toBe(true);
  works.push({} as never);
  expect(mayBuild('new')).toBe(false);
});
