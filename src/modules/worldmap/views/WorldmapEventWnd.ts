import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { EventData } from '../../../models/EventData';
import type { EventGarrison } from '../../../models/EventGarrison';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { ViewStack } from '../../../platform/controls/Group';
import type { List, TabBar } from '../../../platform/controls/List';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { OperatorEventType } from '../../operator/OperatorEventType';
import { WorldmapEventType as E } from '../WorldmapEventType';
import { WorldmapWinType } from '../WorldmapWinType';

/** Carts on the way to collect or to trade are no armies. */
const CARTS: readonly number[] = [C.CAMPAIGN_TYPE_LORDS_COLLECT, C.CAMPAIGN_TYPE_TRADE];
const ADVISER = 5;

/** Where a march is told: among the player's own, his enemies' or his allies'. */
export function sideOf({ nSide, nType }: Pick<EventData, 'nSide' | 'nType'>): 'own' | 'enemy' | 'ally' | undefined {
  if (nSide === 0) return CARTS.includes(nType) ? undefined : 'own';
  return nType === C.CAMPAIGN_TYPE_GARRISON ? 'ally' : 'enemy';
}

/** All armies on their way that concern the player, and his garrisons in other cities. */
export class WorldmapEventWnd extends NormalWnd {
  declare _tb: TabBar;
  declare _viewStack: ViewStack;
  declare _myStatusView: List<EventData>;
  declare _enemyStatusView: List<EventData>;
  declare _garrisonView: List<EventGarrison>;
  declare _allyView: List<EventData>;
  private isIntroduced = false;

  protected override initView(): void {
    super.initView();
    for (const list of [this._myStatusView, this._enemyStatusView, this._garrisonView, this._allyView]) list.selectable = false;
    this._tb.on('itemTap', (e) => (this._viewStack.selectedIndex = e.data!.index));
    for (const event of [E.MSG_CAMPAIGN_REFRESH, E.MSG_CAMPAIGN_END, E.NET_COMM_EVENTWITHDRAW_REPLAY, E.NET_COMM_WAR_TASK_ARMTYPE_REPLAY]) this.listen(event, this.refreshLists);
    this.listen(E.NET_COMM_EVENTDETAIL_REPLAY, (reply) => WndUtils.openByEvent(E.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_EVENTDETAILWND, reply));
  }

  protected override updateWindow(): void {
    this._tb.selectedIndex = this._viewStack.selectedIndex = 0;
    this.refreshLists();
    if (this.isIntroduced || UserInfoModel.nLogCount >= 3) return;
    this.isIntroduced = true;
    CongratulationIntroWnd.show(ADVISER, sentence('Dlg_ArmyEvents_addIntro_1'));
  }

  protected override closeComplete(): void {
    announce(OperatorEventType.CLOSE_WINDOW_EVENT);
  }

  private refreshLists(): void {
    const marches = UserInfoModel.arrTimerEvents;
    this._myStatusView.dataProvider = marches.filter((march) => sideOf(march) === 'own');
    this._enemyStatusView.dataProvider = marches.filter((march) => sideOf(march) === 'enemy');
    this._allyView.dataProvider = marches.filter((march) => sideOf(march) === 'ally');
    this._garrisonView.dataProvider = UserInfoModel.arrTimerGarrisons;
  }
}
