/*
 * Puts three markets behind the tabs of a building window. The first tab belongs to the base
 * window, and each later one shows a market, which is loaded when the window is updated and on
 * every tap on its tab.
 */
import type { Group } from '../../../platform/controls/Group';
import { BuildingBaseInfoWnd, type Opening } from '../../inside/views/BuildingBaseInfoWnd';
import type { TradeEquipView } from './TradeEquipView';
import type { TradeResourceView } from './TradeResourceView';
import type { TradeTreasureView } from './TradeTreasureView';

/** The trade house, where players deal with each other. */
export class TradeWnd extends BuildingBaseInfoWnd {
  declare _tradeGroup: Group;
  declare _tradeEquipView: TradeEquipView;
  declare _tradeResourceView: TradeResourceView;
  declare _tradeTreasureView: TradeTreasureView;
  /**
   * The second entry of each pair must be the name of a field of this class, since enterMarket
   * reaches the market through it.
   */
  protected readonly tabs = [['Widget_Trade', '_tradeEquipView'], ['Widget_Trade_1', '_tradeResourceView'], ['Widget_Trade_2', '_tradeTreasureView']] as const;

  protected override initView(): void {
    super.initView();
    this._switch.on('itemTap', this.enterMarket, this);
  }

  protected override updateWindow(data: Opening): void {
    super.updateWindow(data);
    // No tab is tapped when the window opens, so a market that is already selected is loaded here.
    this.enterMarket();
  }

  protected override showTab(index: number): void {
    super.showTab(index);
    this._tradeGroup.visible = index > 0;
  }

  /** A market whose tab is touched again is loaded again. */
  private enterMarket(): void {
    // Tab 2 gives entry 1, the resource market. Tab 0 gives entry -1, which is undefined, so
    // nothing is loaded.
    const market = this.tabs[this._switch.selectedIndex - 1];
    if (market) this[market[1]].refreshView();
  }
}
