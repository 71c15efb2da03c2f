export class ShopWinType {
  static readonly Shop_Wnd = 1;
  static readonly Buy_Wnd = 2;
  static readonly NPCBUY_Wnd = 3;
}
