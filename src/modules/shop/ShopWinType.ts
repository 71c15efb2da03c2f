import type { WinType } from '../../core/UIParam';
import type { ShopBuyWnd } from './views/ShopBuyWnd';
import type { ShopNpcBuyWnd } from './views/ShopNpcBuyWnd';
import type { ShopWnd } from './views/ShopWnd';

export class ShopWinType {
  static readonly Shop_Wnd: WinType<ShopWnd> = 1;
  static readonly Buy_Wnd: WinType<ShopBuyWnd> = 2;
  static readonly NPCBUY_Wnd: WinType<ShopNpcBuyWnd> = 3;
}
