import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { Button } from '../../../platform/controls/Button';
import type { List, TabBar } from '../../../platform/controls/List';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { JewelTowerEventType } from '../../jeweltower/JewelTowerEventType';
import { JewelTowerWinType } from '../../jeweltower/JewelTowerWinType';
import { ShopUtils } from '../../shop/ShopUtils';
import { JewelDataCache } from '../JewelDataCache';
import { JewelEventType } from '../JewelEventType';
import type { JewelMergeView } from './JewelMergeView';
import type { JewelTakeView } from './JewelTakeView';

/** Attribute stones: four of a kind are set for all generals, three merge into a better one. */
export class JewelWnd extends NormalWnd {
  declare barOption: TabBar;
  declare barKind: TabBar;
  declare _list: List<number>;
  declare takeView: JewelTakeView;
  declare mergeView: JewelMergeView;
  declare btnTower: Button;
  declare btnShop: Button;

  protected override initView(): void {
    super.initView();
    this._list.selectable = false;
    const leave = (open: () => void) => (): void => {
      this.close();
      open();
    };
    this.btnTower.on('tap', leave(() => WndUtils.openByEvent(JewelTowerEventType.OPEN_JEWEL_TOWER, JewelTowerWinType.Jewel_Tower_Wnd)));
    this.btnShop.on('tap', leave(() => ShopUtils.open(ConstantGlobal.SHOP_ATTRSTONE)));
    this.barOption.on('itemTap', (e) => this.turn(e.data!.index));
    this.barKind.on('itemTap', (e) => {
      JewelDataCache.instance.initCurrentStoneType(e.data!.index);
      this.turn(JewelDataCache.instance.currentOptionType);
      this.fill();
    });
    this.listen(JewelEventType.UPDATE_STONE_ITEM, () => this.fill());
    whenStocksChange(this, () => this._list.dataProvider?.refresh());
  }

  protected override updateWindow(): void {
    JewelDataCache.instance.initCurrentStoneType(0);
    this.barOption.selectedIndex = this.barKind.selectedIndex = 0;
    this.turn(0);
    this.fill();
  }

  /** Setting stones, or merging them. */
  private turn(option: number): void {
    JewelDataCache.instance.currentOptionType = option;
    this.takeView.visible = option === 0;
    this.mergeView.visible = option === 1;
    (option === 1 ? this.mergeView : this.takeView).refresh();
  }

  private fill(): void {
    this._list.dataProvider = JewelDataCache.instance.getCurrentStoneData();
  }
}
