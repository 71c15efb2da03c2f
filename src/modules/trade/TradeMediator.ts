import { BaseMediator } from '../../core/BaseMediator';
import { TradeEventType } from './TradeEventType';
import { TradeWinType } from './TradeWinType';

export class TradeMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(TradeEventType.OPEN_TRADE, { [TradeWinType.TradeEquipSell_Wnd]: 'TradeEquipSellWnd', [TradeWinType.TradeTreasureSell_Wnd]: 'TradeTreasureSellWnd' });
  }
}
