import { Scene } from '../../../core/Scene';
import { everySecond } from '../../../core/everySecond';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import { LianDanModel } from '../../../models/LianDanModel';
import { TimeUtils } from '../../../models/TimeUtils';
import type { ProgressBar } from '../../../platform/controls/bars';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { InsideEventType } from '../../inside/InsideEventType';
import type { Site } from '../../inside/views/BuildingInfoView';
import { MaterialEventType } from '../../material/MaterialEventType';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import type { LiandanInfoView } from './LiandanInfoView';
import type { LiandanSelectView } from './LiandanSelectView';

/** The alchemist before his furnace, which glows while an elixir is made. */
export class LiandanScene extends Scene<Site> {
  declare btnClose: Button;
  declare btnStart: Button;
  declare btnSpeed: Button;
  declare label1: Label;
  declare label2: Label;
  declare label3: Label;
  declare fire: DisplayObject;
  declare work: DisplayObject;
  declare line: ProgressBar;
  declare infoView: LiandanInfoView;
  declare selectView: LiandanSelectView;

  protected override initView(): void {
    this.line.maximum = 1;
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
    this.infoView.on('leave', () => WndOpenUtils.showLastScene());
    this.btnStart.on('tap', () => {
      if (LianDanModel.instance.isInForge()) hint('liandan_3');
      else this.selectView.display();
    });
    this.btnSpeed.on('tap', this.onSpeed, this);
    for (const event of MaterialEventType.QUEUES) this.listen(event, this.display);
    const { NET_COMM_UPGRADEBUILDING_REPLAY, NET_COMM_BUILTSPEEDUP_REPLAY, NET_COMM_BUILTCANCEL_REPLAY, NET_COMM_NEWCOMPLETE_REPLAY } = InsideEventType;
    for (const event of [NET_COMM_UPGRADEBUILDING_REPLAY, NET_COMM_BUILTSPEEDUP_REPLAY, NET_COMM_BUILTCANCEL_REPLAY, NET_COMM_NEWCOMPLETE_REPLAY]) this.listen(event, () => this.showHouse());
    this.listen(InsideEventType.NET_COMM_SOURCEINFO_REPLAY, () => this.infoView.update(this._data));
  }

  /** What lies over the stove is put away first. */
  override stepBack(): boolean {
    if (!this.selectView.visible) return super.stepBack();
    this.selectView.visible = false;
    return true;
  }

  protected override updateWindow(): void {
    this.showHouse();
    this.display();
  }

  /** A house that was still being built can be given up, and is gone then. */
  private showHouse(): void {
    const building = BuildingArrModel.getInstance().dictBuildings[this._data.landId];
    LianDanModel.instance.setData(building);
    if (building) this.infoView.update(this._data);
    else WndOpenUtils.showLastScene();
  }

  private display(): void {
    const burns = LianDanModel.instance.isInForge();
    this.label3.text = LianDanModel.instance.getRandomTips();
    this.selectView.visible = false;
    this.fire.visible = this.work.visible = burns;
    everySecond(this, () => burns && this.onForgeTimeChange());
  }

  private onForgeTimeChange(): boolean {
    const work = LianDanModel.instance.getInForgeData();
    if (!work || work.job.nRestTime < 0) return false;
    this.line.value = LianDanModel.instance.getProgress(work.type, work.job);
    this.label2.text = sentence('Dlg_Campaign_lblSource_5') + TimeUtils.getTimeFromInt(work.job.nRestTime);
    return true;
  }

  private onSpeed(): void {
    const work = LianDanModel.instance.getInForgeData();
    if (!work) return;
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, {
      command: 'NET_COMM_EQUIPMENTFORGESPEEDUP_IRON',
      hostId: work.job.nDBId, time: work.job.nRestTime, propKind: C.SCIENCETYPE_HORSE_SPEEDUP,
    });
  }
}
