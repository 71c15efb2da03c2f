import { expect, it } from 'vitest';
import { WorldTimer } from '../../core/WorldTimer';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { BuildingLandData } from '../../models/BuildingLandData';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Resource } from '../../rules/Resource';
import { OutsideDataCache } from './OutsideDataCache';

it('counts the farmers who have no work', () => {
  WorldTimer.initTime(1e12);
  Resource.saveRes('building_condition', { rulebuildings: { building: { nType: 3, nTopLv: 2, arrRule: [{ nUsage: 2 }, { nUsage: 4 }] } } });
  const model = BuildingArrModel.getInstance();
  const build = (nLandId: number, nBuildingType: number, nLevel: number, nHarvestTime = -1) =>
    model.pushBuilding(Object.assign(new BuildingLandData(), { nLandId, nBuildingType, nLevel, nHarvestTime }));
  const busy = 1e12 - ConstantGlobal.TIME_HARVES + 60000;

  build(101, 0, 1, busy);
  expect(OutsideDataCache.instance.totalFarmer).toBe(0);
  build(125, ConstantGlobal.BUILDING_COLLECT, 9);
  build(102, 1, 1, 1e12 - ConstantGlobal.TIME_HARVES);
  expect(OutsideDataCache.instance.totalFarmer).toBe(3);
  expect(model.dictBuildings[125].nLevel).toBe(2);
});
