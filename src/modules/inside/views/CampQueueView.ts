import { GEventDispatcher } from '../../../core/GEventDispatcher';
import { listen } from '../../../core/listen';
import { TimerManager } from '../../../core/TimerManager';
import { WndUtils } from '../../../core/WndUtils';
import type { EnlistData } from '../../../models/EnlistData';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { NetCmd } from '../../../net/NetCmd';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { LangPack2 } from '../../../rules/LangPack2';
import { ArmyEventType } from '../../army/ArmyEventType';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';

/** The camp trains so many batches, one after the other. */
const PLACES = 3;

/** A place of the queue; empty ones have no batch. */
interface Place {
  enlistData?: EnlistData;
}

export class CampQueueView extends Component {
  declare _list: List<Place>;

  protected override childrenCreated(): void {
    this._list.selectable = false;
    this.on('added', this.refreshView, this);
    const changes = [
      ArmyEventType.NET_COMM_CAMPENLISTRWQUEST_REPLAY, ArmyEventType.NET_COMM_CAMPENLISTCOMPLETE_REPLAY,
      ArmyEventType.NET_COMM_CAMPCANCEL_REPLAY, ArmyEventType.NET_COMM_CAMPSPEEDUP_REPLAY,
    ];
    for (const event of changes) listen(this, event, () => this.refreshView());
  }

  refreshView(): void {
    const places: Place[] = UserInfoModel.arrTimerEnlist.filter(({ nState }) => nState > 0).map((enlistData) => ({ enlistData }));
    while (places.length < PLACES) places.push({});
    this._list.dataProvider = places;
  }
}

export class CampQueueItem extends ItemRenderer<Place> {
  declare men: Group;
  declare flag: Picture;
  declare _txtName: Label;
  declare _txtTime: Label;
  declare _txtEnd: Label;
  declare _btnCancel: Button;
  declare _btnSpeed: Button;

  protected override childrenCreated(): void {
    this._btnCancel.on('tap', this.cancel, this);
    this._btnSpeed.on('tap', this.hasten, this);
    this.on('removed', () => TimerManager.instance.clearAllTimer(this));
  }

  protected override dataChanged(): void {
    const batch = this.data.enlistData;
    TimerManager.instance.clearAllTimer(this);
    this.flag.visible = !batch;
    this.men.visible = this._btnCancel.visible = this._btnSpeed.visible = !!batch;
    this._txtName.text = batch ? `${Ini_Rules.ruleArmyDict[batch.nType]?.strName ?? ''} ${batch.nNum}` : '';
    this._txtEnd.text = batch?.strEndTime ? LangPack2.sentence('Widget_EnlistStatus_lblEndTime') + batch.strEndTime : '';
    this._txtTime.text = '';
    if (!batch) return;
    for (const man of this.men.children as Picture[]) man.source = `army_${batch.nType}_1`;
    // Only the first batch is at it.
    this.men.element.classList.toggle('drilling', this.itemIndex === 0);
    this.showRest();
    TimerManager.instance.doLoop(1000, this.showRest, this);
  }

  /** The last time stays until the batch is done. */
  private showRest(): void {
    const rest = this.data.enlistData!.nRestTime;
    if (rest > 0 || !this._txtTime.text) this._txtTime.text = LangPack2.sentence('Dlg_Campaign_lblSource_5') + TimeUtils.getLen(rest);
    if (rest <= 0) TimerManager.instance.clearAllTimer(this);
  }

  private cancel(): void {
    GEventDispatcher.instance.dispatchEvent(ArmyEventType.NET_COMM_CAMPCANCEL_REQUEST, { DBId: this.data.enlistData!.nDBId });
  }

  private hasten(): void {
    const { nDBId, nRestTime } = this.data.enlistData!;
    WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.SpeedUp_Wnd, {
      commandEvent: ArmyEventType.NET_COMM_CAMPSPEEDUP_REQUEST, commandId: NetCmd.NET_COMM_CAMPSPEEDUP, hostId: nDBId, time: nRestTime,
    });
  }
}
