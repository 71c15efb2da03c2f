import { afterAll, expect, it } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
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
  Resource.saveRes('building_condition', { rulebuildings: { building: [{ nType: 1, nTopLv: 9 }, { nType: 17, nTopLv: 9 }] } });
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
  const press = (running: number): number[] => {
    asked.length = 0;
    UserInfoModel.dictTimerCommand = Array.from({ length: running }, () => new BuildingLandData());
    upgradeIdle((type) => type === 17);
    return [...asked];
  };
  expect([press(0), press(1), press(3)]).toEqual([[2, 3, 1], [2, 3], [2]]);
});
