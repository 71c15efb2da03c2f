import { BaseMediator } from '../../core/BaseMediator';
import { ShopEventType } from './ShopEventType';
import { ShopWinType } from './ShopWinType';

export class ShopMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(ShopEventType.OPEN_SHOP, { [ShopWinType.Shop_Wnd]: 'ShopWnd', [ShopWinType.Buy_Wnd]: 'ShopBuyWnd', [ShopWinType.NPCBUY_Wnd]: 'ShopNpcBuyWnd' });
  }
}
