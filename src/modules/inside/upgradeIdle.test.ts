import { afterAll, expect, it, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { BuildingLandData } from '../../models/BuildingLandData';
import { UserInfoModel } from '../../models/UserInfoModel';
import { Resource } from '../../rules/Resource';
import { InsideEventType } from './InsideEventType';
import { upgradeIdle } from './upgradeIdle';

const model = BuildingArrModel.getInstance();
afterAll(() => {
  model.clear();
  UserInfoModel.dictTimerCommand = [];
});

it('upgrades the lowest idle buildings of the kind as far as the queue reaches, and always asks for one', () => {
  const arrRule = Array.from({ length: 9 }, (_, level) => ({ nRice: 10, nWood: 0, nIron: 0, nGold: 0, nPopulation: 5 * level, nBuilding: { _: 16, $: { lv: level === 2 ? 1 : 0 } } }));
  Resource.saveRes('building_condition', { rulebuildings: { building: [1, 16, 17].map((nType) => ({ nType, nTopLv: 9, strName: `${nType}`, arrRule })) } });
  const build = (nDBId: number, nLevel: number, nBuildingType = 17, nState = 0): void =>
    model.pushBuilding(Object.assign(new BuildingLandData(), { nDBId, nLandId: nDBId, nLevel, nBuildingType, nState }));
  build(1, 5);
  build(2, 2);
  build(3, 2);
  build(4, 7);
  build(5, 1, 17, 1);
  build(6, 9);
  build(7, 1, 1);
  const asked: number[] = [];
  GEventDispatcher.instance.addEventListener(InsideEventType.NET_COMM_UPGRADEBUILDING_REQUEST, ({ nDBId }) => asked.push(nDBId), asked);
  const told = vi.spyOn(GlobalMessage.getInstance(), 'showText').mockImplementation(() => {});
  const press = (running: number, nRice = 1000, nPopulatSpare = 1000): number[] => {
    asked.length = 0;
    Object.assign(UserInfoModel.objCity, { nRice, nPopulatSpare });
    UserInfoModel.dictTimerCommand = Array.from({ length: running }, () => new BuildingLandData());
    upgradeIdle((type) => type === 17);
    return [...asked];
  };
  // What lacks a building before it keeps nobody else waiting.
  expect([press(0), press(1), press(3)]).toEqual([[1, 4], [1, 4], [1]]);
  build(8, 1, 16);
  expect([press(0), press(1), press(3)]).toEqual([[2, 3, 1], [2, 3], [2]]);
  // What one takes is gone for the next.
  expect([press(0, 25), press(0, 1000, 9)]).toEqual([[2, 3], [2]]);
  expect([told.mock.calls.length, press(0, 5), told.mock.calls.length]).toEqual([0, [], 1]);
});
