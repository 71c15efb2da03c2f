import { announce } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { onePerLord } from '../../core/single';
import { WorldTimer } from '../../core/WorldTimer';
import { BuildingArrModel } from '../../models/BuildingArrModel';
import type { BuildingLandData } from '../../models/BuildingLandData';
import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { CALL_NEEDED } from '../../rules/limits';
import { OutsideEventType } from './OutsideEventType';

/** The land of the building that employs the farmers. */
const COLLECT_LAND = 125;

export class OutsideDataCache {
  static get instance(): OutsideDataCache {
    return onePerLord(this);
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
    announce(OutsideEventType.MSG_ADD_ANIMATE_FARMER);
  }

  /** Farmers whom the city employs. */
  get farmers(): number {
    const employer = BuildingArrModel.getInstance().dictBuildings[COLLECT_LAND];
    if (employer?.nBuildingType !== ConstantGlobal.BUILDING_COLLECT) return 0;
    const rule = Ini_Rules.ruleBuilding[ConstantGlobal.BUILDING_COLLECT];
    if (!rule) return 0;
    // No building stands higher than its rules go.
    employer.nLevel = Math.min(employer.nLevel, rule.nTopLv);
    return Math.floor(rule.arrRule[employer.nLevel - 1]?.nUsage ?? 0);
  }

  /** Farmers who have no work, 0 or less when all are out. */
  get totalFarmer(): number {
    if (!this.farmers) return 0;
    const now = WorldTimer.getTime();
    const atWork = ({ nBuildingType: type, nHarvestTime }: BuildingLandData): boolean => type >= 0 && type < 3 && now - nHarvestTime < ConstantGlobal.TIME_HARVES;
    return this.farmers - BuildingArrModel.getInstance().arrBuildings.filter(atWork).length;
  }

  /** The ripe farms to which farmers go, chosen by lot where there are too few of them. Nothing, with a word why, when none can. */
  getCollectAllArr(): number[] {
    const farmers = this.totalFarmer;
    if (farmers <= 0) return refuse('NO_Farmer');
    const now = WorldTimer.getTime();
    const ripe = BuildingArrModel.getInstance().arrBuildings.filter(
      ({ nBuildingType: type, nLevel, nHarvestTime }) =>
        type >= 0 && type < 3 && nLevel > 0 && now - nHarvestTime > ConstantGlobal.TIME_GROW + ConstantGlobal.TIME_HARVES,
    );
    if (!ripe.length) return refuse('NotCollectTime');
    while (ripe.length > farmers) ripe.splice(Math.floor(Math.random() * ripe.length), 1);
    if (ripe.length >= CALL_NEEDED && !PropDictModel.bHavePorpByType(ConstantGlobal.PROP_CHUANYINFU)) return refuse('couldNotCollectAll');
    return ripe.map(({ nDBId }) => nDBId);
  }
}

function refuse(key: string): number[] {
  GlobalMessage.getInstance().showText(sentence(key));
  return [];
}
