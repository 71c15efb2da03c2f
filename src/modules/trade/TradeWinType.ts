import type { WinType } from '../../core/UIParam';
import type { TradeEquipSellWnd } from './views/TradeEquipSellWnd';
import type { TradeTreasureSellWnd } from './views/TradeTreasureSellWnd';

export class TradeWinType {
  static readonly TradeEquipSell_Wnd: WinType<TradeEquipSellWnd> = 1;
  static readonly TradeTreasureSell_Wnd: WinType<TradeTreasureSellWnd> = 2;
}
