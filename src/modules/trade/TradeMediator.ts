import { BaseMediator } from '../../core/BaseMediator';
import { TradeEventType } from './TradeEventType';
import { TradeWinType } from './TradeWinType';

export class TradeMediator extends BaseMediator {
  private static _instance?: TradeMediator;
  static get instance(): TradeMediator {
    return (this._instance ??= new TradeMediator());
  }

  constructor() {
    super();
    this.bind(TradeEventType.OPEN_TRADE, { [TradeWinType.TradeEquipSell_Wnd]: 'TradeEquipSellWnd', [TradeWinType.TradeTreasureSell_Wnd]: 'TradeTreasureSellWnd' });
  }
}
