export class TradeWinType {
  static readonly TradeEquipSell_Wnd = 1;
  static readonly TradeTreasureSell_Wnd = 2;
}
