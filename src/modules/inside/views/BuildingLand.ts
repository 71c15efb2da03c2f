import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import { AnimateManager } from '../../../models/AnimateManager';
import { ask } from '../../../models/ask';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import type { BuildingLandData } from '../../../models/BuildingLandData';
import { buildSeconds } from '../../../models/needs';
import { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { Smoke } from '../../../ui/effects/Smoke';
import { BuildLandTip } from '../../../ui/tips/simpleTips';
import { TipsUtils } from '../../../ui/tips/TipsUtils';
import { FilterUtils } from '../../../ui/utils/FilterUtils';
import type { Corner } from '../../outside/Corner';
import { OutsideDataCache } from '../../outside/OutsideDataCache';
import { InsideDataCache } from '../InsideDataCache';
import { InsideEventType } from '../InsideEventType';
import { InsideWinType } from '../InsideWinType';
import { BuildingSite } from './BuildingSite';
import { VeilLand } from './VeilLand';

const nameOf = ({ nBuildingType }: BuildingLandData): string => Ini_Rules.ruleBuilding[nBuildingType]?.strName ?? '';
const isFarm = ({ nBuildingType }: BuildingLandData): boolean => nBuildingType < ConstantGlobal.BUILDING_COLLECT;

/** Where people live, by the kind of building: their chimneys. */
const HEARTHS: Partial<Record<number, { x: number; y: number }>> = { [ConstantGlobal.BUILDING_HOUSE]: { x: 118, y: 84 }, [ConstantGlobal.BUILDING_COLLECT]: { x: 150, y: 92 } };

/** A land with what stands on it, inside the walls or outside. */
export class BuildingLand extends Component {
  /** The land under the pointer; the id is that of its building, 0 where there is none. */
  static overData?: { nDBId: number; x: number; y: number };

  declare upLvImg: Picture;
  landId = 0;
  /** The picture of the land while it is free. */
  freeLand = '';
  /** The harvest of a farm. */
  private farmerGain?: Picture;
  /** Where the farmer of an outer land works. */
  corner?: Corner<BuildingLand, { changePlay(): void }>;
  private building?: BuildingLandData;
  private level = 0;
  private veil?: VeilLand;
  private site?: BuildingSite;
  /** Over the houses where people live. */
  private smoke?: Smoke;

  /** Joins the land with what lies over it, and which is touched in its place. */
  setVeilLayer(veil: VeilLand): void {
    this.veil = veil;
    veil.on('tap', this.onTouch, this).on('over', this.onOver, this).on('out', this.onOut, this);
  }

  /** Shows a building, or the free land. */
  update(building?: BuildingLandData): void {
    const finished = building?.nDBId === this.building?.nDBId && !!building && building.nLevel > this.level;
    this.building = building;
    this.level = building?.nLevel ?? 0;
    this.upLvImg.source = building ? `building_${building.nBuildingType}_1` : this.freeLand;
    this.upLvImg.y = building ? 0 : VeilLand.H;
    this.upLvImg.filter = '';
    this.upLvImg.element.classList.toggle('landing', finished);
    this.enliven(finished);
    this.refreshLv();
    this.refreshCollect();
    this.refreshTips();
  }

  /** Men at work, and smoke over the hearths. */
  private enliven(finished: boolean): void {
    if (this.isBusy || finished) this.site ??= this.addChild(new BuildingSite());
    this.site?.show(this.isBusy, finished);
    const hearth = this.isBusy || !AnimateManager._canAnimate ? undefined : HEARTHS[this.building?.nBuildingType ?? -1];
    if (hearth) Object.assign((this.smoke ??= this.addChild(new Smoke())), hearth);
    if (this.smoke) this.smoke.included = !!hearth;
  }

  refreshLv(): void {
    const { building, veil } = this;
    if (!building) return veil?.clear();
    veil?.setLv(building.nLevel, nameOf(building), building.nLevel === Ini_Rules.ruleBuilding[building.nBuildingType]?.nTopLv);
    if (building.nState) veil?.setTime(building.nEndTime, buildSeconds(building.nBuildingType, building.nLevel));
    else veil?.setTime(0);
  }

  /** Shows how far the harvest of a farm is, and calls its farmer or sends him home. */
  refreshCollect(): void {
    const { building, corner } = this;
    const { TIME_HARVES, TIME_GROW } = ConstantGlobal;
    // A farm has no harvest before it is built.
    const passed = building?.nLevel && isFarm(building) ? WorldTimer.getTime() - building.nHarvestTime : NaN;
    const works = passed <= TIME_HARVES;
    const gain = passed > TIME_HARVES + TIME_GROW || passed < TIME_HARVES / 2 ? 1 : works ? 2 : 0;
    if (gain) this.farmerGain ??= this.addChildAt(new Picture(), 1);
    if (this.farmerGain) this.farmerGain.source = gain ? `farmer_gain${building!.nBuildingType}_${gain}` : '';
    if (!corner) return;
    corner.resourceType = works ? building!.nBuildingType : -1;
    if (works) corner.delayTime = OutsideDataCache.instance.farmerPreDelay++;
    corner.farmer?.changePlay();
  }

  /** A pointer that rests on a building learns what it is good for. */
  private refreshTips(): void {
    const tip = this.building && InsideDataCache.instance.getTipByBuildingType(this.building.nBuildingType);
    if (!this.veil) return;
    if (tip) TipsUtils.registerTips(this.veil.diamond, { tip }, BuildLandTip);
    else TipsUtils.unRegisterTips(this.veil.diamond);
  }

  private get isBusy(): boolean {
    return !!this.building && (this.building.nLevel === 0 || this.building.nState === 1);
  }

  private onTouch(): void {
    const { nMoveDBId } = InsideDataCache.instance;
    // No building moves out of the walls.
    const isBuildingMove = InsideDataCache.instance.isBuildingMove && this.landId < ConstantGlobal.SIDE_DISTANCE;
    const moved = isBuildingMove ? BuildingArrModel.getInstance().getBuildingById(nMoveDBId) : undefined;
    // The building that was to be moved may be gone.
    if (isBuildingMove && (!moved || moved === this.building)) InsideDataCache.instance.endMove();
    else if (moved) return this.askToMove(moved);
    if (this.building) open(this.building);
    else WndUtils.openByEvent(InsideEventType.OPEN_INSIDE, InsideWinType.BuildingList_Wnd, { landId: this.landId });
  }

  private askToMove(moved: BuildingLandData): void {
    const question = this.building
      ? sentence('MoveBuildingExchange', nameOf(moved), nameOf(this.building))
      : sentence('MoveBuildingTo', nameOf(moved));
    const answered = (answer: number): void => {
      if (answer === Alert.YES) {
        return ask('NET_COMM_BUILDING_EXCHANGE', { nDBId: moved.nDBId, nPose: this.landId });
      }
      open(moved);
      InsideDataCache.instance.endMove();
    };
    Alert.show(question, answered, { title: sentence('MoveBuilding_Submit') });
  }

  private onOver(): void {
    this.veil!.element.classList.add('over');
    if (this.building && !this.isBusy) this.upLvImg.filter = FilterUtils.HilightFilter;
    BuildingLand.overData = { nDBId: this.building?.nDBId ?? 0, x: this.x, y: this.y };
  }

  private onOut(): void {
    this.veil!.element.classList.remove('over');
    this.upLvImg.filter = '';
    BuildingLand.overData = undefined;
  }
}

function open({ nLandId, nBuildingType, nDBId }: BuildingLandData): void {
  WndUtils.openByEvent(InsideEventType.OPEN_INSIDE, InsideWinType.BuildingBaseInfo_Wnd, { landId: nLandId, type: nBuildingType, nDBId });
}
