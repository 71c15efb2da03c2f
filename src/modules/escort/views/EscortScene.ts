import { GEvent } from '../../../core/GEvent';
import { announce } from '../../../core/GEventDispatcher';
import { Scene } from '../../../core/Scene';
import { TimerManager } from '../../../core/TimerManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import { DataCtrl_Escort } from '../../../models/DataCtrl_Escort';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { parseMarkup } from '../../../platform/markup';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import { EscortEventType } from '../EscortEventType';
import { EscortWinType } from '../EscortWinType';
import { cartsOf, countDown } from '../road';
import { offerMore, questionOf, sendCart } from '../sending';
import type { EscortRoleView } from './EscortRoleView';
import type { Tips } from './EscortTipsWnd';

const LINES = 3;
const PACE = 3;

/** The road of the convoys: carts roll past town, inn and robbers. */
export class EscortScene extends Scene {
  declare _roleView: EscortRoleView;
  declare txtInfo: Label;
  declare txtEscortNum: Label;
  declare txtRobNum: Label;
  declare txtCountDown: Label;
  declare way: Group;
  declare remaining: Group;
  declare imgSoul: HeadImage;
  declare txtSoul: Label;
  declare btnClose: Button;
  declare btnEscort: Button;
  declare btnAddEscort: Button;
  declare btnAddRob: Button;
  private seconds = 0;
  /** He has just come, and is not only told the counts of a new day. */
  private isNew = false;

  private get road(): DataCtrl_Escort {
    return DataCtrl_Escort.instance;
  }

  protected override initView(): void {
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
    this.btnEscort.on('tap', sendCart);
    this.btnAddEscort.on('tap', () => offerMore('run'));
    this.btnAddRob.on('tap', () => offerMore('robbery'));
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_LIST_INFO_REPLAY, this.arrive);
    this.listen(GEvent.MSG_SERVER_TIME_CROSS_DAY, () => ask('NET_COMM_TRANSPORT_GOOD_LIST_INFO'));
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_REPLAY, this.draw);
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_ADD_REPLAY, this.draw);
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_ROB_ADD_REPLAY, this.draw);
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_NOTIFY_REPLAY, this.draw);
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_EVENT_NOTIFY_REPLAY, this.tellNews);
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_SELF_INFO_REPLAY, ({ escortId }) => this.showInfo(escortId));
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_OTHER_INFO_REPLAY, ({ escortId }) => this.showInfo(escortId));
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_FINISH_NOTIFY_REPLAY, this.collect);
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_ROB_REPLAY, (reply) => {
      const cart = this.road.escortArr.find(({ id }) => id === reply.nTransportID);
      if (cart) this._roleView.refresh(cart);
      this.draw();
      this.showPanel({ wndType: EscortWinType.Escort_Tips_Rob_Result, data: reply });
    });
    this.listen(EscortEventType.NET_TRANSPORT_GOOD_ENCOURAGE_REPLAY, (reply) => {
      this.road.isUnDisposed = false;
      this.draw();
      this.showPanel({ wndType: EscortWinType.Escort_Tips_Escort_Result, data: reply });
    });
  }

  protected override updateWindow(): void {
    this.road.isShow = this.isNew = true;
    this._roleView.clear();
    this.draw();
    ask('NET_COMM_TRANSPORT_GOOD_LIST_INFO');
  }

  protected override addEvents(): void {
    super.addEvents();
    TimerManager.instance.doLoop(1000, this.tick, this);
  }

  /** However the player leaves: nobody tells him of the road any more. */
  protected override removeEvents(): void {
    super.removeEvents();
    TimerManager.instance.clearAllTimer(this);
    this._roleView.clear();
    this.road.isShow = false;
    ask('NET_COMM_TRANSPORT_GOOD_LEAVE');
    announce(EscortEventType.ESCORT_SHINE_BTN);
  }

  /** What has happened to the player's cart since he was here last is told first. */
  private arrive(): void {
    this.draw();
    this.tellNews();
    const { myEscort } = this.road;
    if (!myEscort && this.isNew) this.showPanel({ wndType: EscortWinType.Escort_Tips_Intro });
    this.isNew = false;
    if (!myEscort) return;
    if (WorldTimer.seconds >= myEscort.endTime) return this.collect();
    ask('NET_COMM_TRANSPORT_GOOD_SELF_INFO', { escortId: myEscort.id });
    if (!myEscort.robDataArr.some(({ readed }) => !readed)) return;
    this.road.isUnDisposed = false;
    this.showPanel({ wndType: EscortWinType.Escort_Tips_BeRob, data: this.road });
  }

  private draw(): void {
    const { myEscort, restEscortTimes, restRobTimes } = this.road;
    this._roleView.draw(this.road);
    this.txtEscortNum.text = restEscortTimes;
    this.txtRobNum.text = restRobTimes;
    this.btnAddEscort.hint = questionOf('run');
    this.btnAddRob.hint = questionOf('robbery');
    this.btnEscort.visible = !myEscort;
    this.way.visible = !!myEscort;
    const soul = Ini_Rules.ruleGeneralDict[myEscort?.soul ?? 0];
    this.imgSoul.source = soul ? `head_${soul.nHeadPic}` : 'escort_laden';
    this.txtSoul.text = soul ? sentence('goddragon_13') : '';
    this.count();
  }

  private count(): void {
    const left = this.road.myEscort ? countDown(this.road.myEscort.endTime) : '';
    this.txtCountDown.text = left;
    this.remaining.visible = !!left;
  }

  private tick(): void {
    this.count();
    if (++this.seconds % PACE) return;
    this._roleView.draw(this.road);
    if (this.road.msgArr.length <= LINES) return;
    this.road.msgArr.shift();
    this.tellNews();
  }

  private tellNews(): void {
    this.txtInfo.textFlow = parseMarkup(this.road.msgArr.slice(0, LINES).join('<br>'));
  }

  private collect(): void {
    const { myEscort } = this.road;
    if (myEscort) ask('NET_COMM_TRANSPORT_GOOD_ENCOURAGE', { escortId: myEscort.id });
  }

  private showInfo(id: number): void {
    this.draw();
    const escortData = cartsOf(this.road).find((cart) => cart.id === id);
    if (!escortData || id !== this._roleView.asked) return;
    this._roleView.asked = -1;
    WndUtils.openByEvent(EscortEventType.OPEN_ESCORT, EscortWinType.EscortInfo_Wnd, { escortData });
  }

  private showPanel(tips: Tips): void {
    WndUtils.openByEvent(EscortEventType.OPEN_ESCORT, EscortWinType.Escort_Tips_Wnd, tips);
  }
}
