import { GEventDispatcher } from '../../core/GEventDispatcher';
import { WorldTimer } from '../../core/WorldTimer';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { OutsideEventType } from './OutsideEventType';

/** The land of the building that employs the farmers. */
const COLLECT_LAND = 125;

export class OutsideDataCache {
  private static _instance?: OutsideDataCache;
  static get instance(): OutsideDataCache {
    return (this._instance ??= new OutsideDataCache());
  }

  /** Farmers may walk. */
  isFarmerPlaying = false;
  /** Seconds before the next farmer appears. */
  farmerPreDelay = 1;
  private _animateFarmerNum = 0;

  /** Farmers who are out on the roads. */
  get animateFarmerNum(): number {
    return this._animateFarmerNum;
  }

  set animateFarmerNum(num: number) {
    this._animateFarmerNum = num;
    GEventDispatcher.instance.dispatchEvent(OutsideEventType.MSG_ADD_ANIMATE_FARMER);
  }

  /** Farmers who have no work, 0 or less when all are out. */
  get totalFarmer(): number {
    const { arrBuildings, dictBuildings } = BuildingArrModel.getInstance();
    const employer = dictBuildings[COLLECT_LAND];
    if (employer?.nBuildingType !== ConstantGlobal.BUILDING_COLLECT) return 0;
    const rule = Ini_Rules.ruleBuilding[ConstantGlobal.BUILDING_COLLECT];
    const farmers = rule?.arrRule[Math.min(employer.nLevel, rule.nTopLv) - 1]?.nUsage ?? 0;
    const now = WorldTimer.getTime();
    const atWork = (farm: (typeof arrBuildings)[number]): boolean =>
      farm.nBuildingType >= 0 && farm.nBuildingType < 3 && now - farm.nHarvestTime < ConstantGlobal.TIME_HARVES;
    return Math.floor(farmers) - arrBuildings.filter(atWork).length;
  }
}
