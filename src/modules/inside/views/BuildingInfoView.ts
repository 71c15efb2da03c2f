import { announce } from '../../../core/GEventDispatcher';
import { listen } from '../../../core/listen';
import { TimerManager } from '../../../core/TimerManager';
import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import type { BuildingLandData } from '../../../models/BuildingLandData';
import { buildSeconds } from '../../../models/needs';
import { PropDictModel } from '../../../models/PropDictModel';
import { TimeUtils } from '../../../models/TimeUtils';
import type { ProgressBar } from '../../../platform/controls/bars';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import { OutsideDataCache } from '../../outside/OutsideDataCache';
import { OutsideEventType } from '../../outside/OutsideEventType';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import { ShopUtils } from '../../shop/ShopUtils';
import { InsideDataCache } from '../InsideDataCache';
import { InsideEventType } from '../InsideEventType';
import type { NeedsView } from './NeedsView';

/** A building as the windows know it. The id is that of the building that stood there when the player touched it. */
export interface Site {
  landId: number;
  type: number;
  nDBId: number;
}

/**
 * What the window of every building shows first: what the next level takes, the work on it, and all that can be done with
 * the house. It emits `leave` when there is nothing more to do here.
 */
export class BuildingInfoView extends Component {
  declare buildImg: Picture;
  declare scaffold: Picture;
  declare intro: Label;
  declare needs: NeedsView;
  declare clock: Group;
  declare upTime: Group;
  declare restTime: Group;
  declare timeText: Label;
  declare lblRestTime: Label;
  declare progress: ProgressBar;
  declare time1: Label;
  declare collectText: Label;
  declare doAction: Button;
  declare cancel: Button;
  declare move: Button;
  declare collect: Button;
  protected site!: Site;
  private land?: BuildingLandData;

  protected override childrenCreated(): void {
    const { NET_COMM_RESOURCECOLLECT_APPOINT_REPLAY, NET_COMM_RESOURCECOLLECT_ALL_REPLAY, NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS_REPLAY } = OutsideEventType;
    for (const event of [NET_COMM_RESOURCECOLLECT_APPOINT_REPLAY, NET_COMM_RESOURCECOLLECT_ALL_REPLAY, NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS_REPLAY]) listen(this, event, () => this.updateCollect());
    this.on('removed', this.rest, this);
    this.doAction.on('tap', () => this.act());
    this.cancel.on('tap', this.stop, this);
    this.move.on('tap', this.startMoving, this);
    this.collect.on('tap', this.sendFarmers, this);
  }

  update(site: Site): void {
    this.create();
    this.site = site;
    const { landId, type } = site;
    this.follow(BuildingArrModel.getInstance().dictBuildings[landId]);
    const { land } = this;
    const busy = this.isBusy;
    const inner = landId < ConstantGlobal.SIDE_DISTANCE;
    this.intro.text = Ini_Rules.ruleBuilding[type]?.strIntro ?? '';
    this.buildImg.source = `building_${type}_1`;
    this.scaffold.visible = busy;
    const possible = this.needs.show(type, land?.nLevel ?? 0);
    this.progress.maximum = buildSeconds(type, land?.nLevel ?? 0);
    this.timeText.text = this.lengthOf(this.progress.maximum);
    this.doAction.label = sentence(!land ? 'Widget_Building_btnBuild' : busy ? 'CommandingRoomUI_btnUp_1' : 'CommandingRoomUI_btnUp');
    this.doAction.enabled = busy || (!!land && possible);
    this.cancel.label = sentence(busy ? 'tipCancel' : 'HouseUI_btnDown');
    this.cancel.included = !!land && (busy || type !== ConstantGlobal.BUILDING_COLLECT);
    this.move.included = !!land && inner;
    this.collect.included = !!land && !inner;
    this.clock.visible = busy || !!this.needs.time;
    this.upTime.included = !busy;
    this.restTime.included = busy;
    this.showRest();
    this.updateCollect();
  }

  /** Off the stage nothing counts. */
  private rest(): void {
    this.follow(undefined);
    TimerManager.instance.clearAllTimer(this);
  }

  private follow(land: BuildingLandData | undefined): void {
    this.land?.off(this.land.RESTTIME_CHANGED, this.showRest, this);
    this.land = land;
    land?.on(land.RESTTIME_CHANGED, this.showRest, this);
  }

  protected lengthOf(seconds: number): string {
    return TimeUtils.getLen(seconds);
  }

  private showRest(): void {
    const rest = this.land?.nRestTime ?? 0;
    this.lblRestTime.text = this.lengthOf(rest);
    this.progress.value = this.progress.maximum - rest;
  }

  /** How far a farm's harvest is: a farmer works on it, then it grows, then it is ripe. */
  private updateCollect(): void {
    TimerManager.instance.clearAllTimer(this);
    const harvest = this.land?.nHarvestTime ?? -1;
    const { TIME_HARVES, TIME_GROW, BUILDING_COLLECT } = ConstantGlobal;
    this.time1.text = this.collectText.text = '';
    this.collect.enabled = this.land?.nBuildingType === BUILDING_COLLECT;
    if (harvest === -1 || this.collect.enabled) return;
    const passed = WorldTimer.getTime() - harvest;
    const working = passed < TIME_HARVES;
    const left = working ? TIME_HARVES - passed : TIME_GROW + TIME_HARVES - passed;
    this.collect.enabled = left <= 0 && this.land!.nLevel > 0;
    this.time1.text = sentence(working ? 'Collect_delay' : 'Grow_delay');
    this.collectText.text = TimeUtils.getLen(left / 1000);
    if (left > 0) TimerManager.instance.doOnce(1000, this.updateCollect, this);
  }

  protected get isBusy(): boolean {
    return !!this.land?.nState;
  }

  protected act(): void {
    const { nDBId } = this.site;
    if (!this.land) return;
    if (!this.isBusy) ask('NET_COMM_UPGRADEBUILDING', { nDBId });
    else {
      WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, {
        command: 'NET_COMM_BUILTSPEEDUP', hostId: nDBId, time: this.land.nRestTime,
      });
    }
  }

  private stop(): void {
    const busy = this.isBusy;
    Alert.confirm(sentence(busy ? 'HouseUI_downHandler_2' : 'HouseUI_downHandler'), () => {
      if (busy) ask('NET_COMM_BUILTCANCEL', { nDBId: this.site.nDBId });
      else this.dismantle();
    });
  }

  private dismantle(): void {
    ask('NET_COMM_DISMANTLEBUILDING', { nDBId: this.site.nDBId });
    this.emit('leave');
  }

  private startMoving(): void {
    if (!PropDictModel.bHavePorpByType(ConstantGlobal.PROP_BANQIANDUI)) {
      ShopUtils.show(sentence('NO_MoveBuildPeple'), ConstantGlobal.SHOP_CHENGCHIJIANSHE, ConstantGlobal.PROP_BANQIANDUI);
      return;
    }
    InsideDataCache.instance.isBuildingMove = true;
    InsideDataCache.instance.nMoveDBId = this.site.nDBId;
    announce(InsideEventType.MSG_START_MOVE_BUILDING, this.site.type);
    this.emit('leave');
  }

  private sendFarmers(): void {
    if (this.site.type === ConstantGlobal.BUILDING_COLLECT) {
      const arr = OutsideDataCache.instance.getCollectAllArr();
      if (arr.length) ask('NET_COMM_RESOURCECOLLECT_ALL', { arr });
    } else if (OutsideDataCache.instance.totalFarmer > 0) {
      ask('NET_COMM_RESOURCECOLLECT_APPOINT', { buidId: this.site.nDBId });
    } else hint('NO_Farmer');
  }
}
