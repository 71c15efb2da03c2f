import { GEvent } from '../../../core/GEvent';
import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { JewelTowerModel } from '../../../models/JewelTowerModel';
import type { TabBar } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { towerPicture } from '../floors';
import { JewelTowerDataCache } from '../JewelTowerDataCache';
import { JewelTowerEventType as E } from '../JewelTowerEventType';
import type { JewelTowerBattleView } from './JewelTowerBattleView';
import type { JewelTowerBonusView } from './JewelTowerBonusView';
import type { JewelTowerRankView } from './JewelTowerRankView';

/** The jewel tower from outside, and beside it the floor on which the player stands, the prizes, or who has climbed highest. */
export class JewelTowerWnd extends NormalWnd {
  declare tower: Picture;
  declare _sortTab: TabBar;
  declare _battleView: JewelTowerBattleView;
  declare _bonusView: JewelTowerBonusView;
  declare _rankView: JewelTowerRankView;

  protected override initView(): void {
    super.initView();
    this._sortTab.on('itemTap', (e) => this.turn(e.data!.index));
    this.listen(E.UPDATE_JEWEL_TOWER_BATTLE, () => this.showTower());
    this.listen(GEvent.MSG_SERVER_TIME_CROSS_DAY, () => ask('NET_COMM_TOWER_NPC_INFO'));
  }

  protected override updateWindow(): void {
    ask('NET_COMM_TOWER_NPC_INFO');
    ask('NET_COMM_TOWER_NPC_GENERAL_INFO');
    ask('NET_COMM_TOWER_NPC_RANK');
    this.showTower();
    this._sortTab.selectedIndex = 0;
    this.turn(0);
  }

  private showTower(): void {
    this.tower.source = towerPicture(JewelTowerModel.instance.currNpcVo?.nLv ?? 1);
  }

  private turn(tab: number): void {
    JewelTowerDataCache.instance.currentOptionType = tab;
    const views = [this._battleView, this._bonusView, this._rankView];
    views.forEach((view, i) => (view.visible = i === tab));
    views[tab].refresh();
  }

  /** The battles may have changed how many are left today. */
  protected override destroy(): void {
    const cache = JewelTowerDataCache.instance;
    if (cache.hasClickBtnBattle) ask('NET_COMM_NPCFLAG');
    cache.hasClickBtnBattle = false;
  }
}
