import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Reply } from '../../../net/messages';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { PlacesScene } from '../../../ui/places/PlacesScene';
import { OrderEventType } from '../../order/OrderEventType';
import { ShopEventType } from '../../shop/ShopEventType';
import { ShopWinType } from '../../shop/ShopWinType';
import { ZhengbaDataCache } from '../ZhengbaDataCache';
import { ZhengbaEventType as E } from '../ZhengbaEventType';
import { ZhengbaWinType } from '../ZhengbaWinType';
import { ZhengbaObject } from './ZhengbaObject';

/** Today's purchase in a market is done. */
const BOUGHT = -94;

/** The famous cities for which alliances fight. */
export class ZhengbaScene extends PlacesScene {
  protected override get entries(): readonly { nID: number; nLevel: number }[] {
    return Ini_Rules.ruleTaskForceXML.filter(({ nLevel }) => nLevel > -1);
  }

  protected override makePlace(): ZhengbaObject {
    return new ZhengbaObject();
  }

  protected override paintingOf(page: number): string {
    return `levels_page_${3 + (page % 2)}`;
  }

  protected override initView(): void {
    super.initView();
    this.listen(E.NET_COMM_FORCEMAPINFO_REPLAY, this.refreshObj);
    for (const event of [OrderEventType.NET_COMM_ORDER_USER_JOIN_REPLAY, OrderEventType.NET_COMM_ORDER_USER_RECALL_REPLAY]) this.listen(event, this.askMap);
    this.listen(ShopEventType.NET_COMM_NPCSHOP_ITEM_REPLAY, this.onMarket);
  }

  protected override updateWindow(): void {
    this.askMap();
    this.buildPages();
  }

  protected askMap(): void {
    ask('NET_COMM_FORCEMAPINFO');
  }

  /** Whoever has bought today's treasure finds the reward behind the market. */
  private onMarket(reply: Reply<'NET_COMM_NPCSHOP_ITEM'>): void {
    const { nOpenId: id, nOpenLv: lv } = ZhengbaObject;
    if (reply.nLv !== lv) return;
    if (reply.nResult !== BOUGHT) return WndUtils.openByEvent(ShopEventType.OPEN_SHOP, ShopWinType.Shop_Wnd, { ...reply, shopType: ConstantGlobal.SHOP_NPC_UNIONCITY });
    const city = ZhengbaDataCache.instance.forceCitys[id];
    if (city) city.bShopBuy = true;
    WndUtils.openByEvent(E.OPEN_ZHENGBA, ZhengbaWinType.Zhengba_EncourageWnd, { id });
  }
}
