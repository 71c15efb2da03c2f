import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { ShopLine } from '../ShopDataCache';
import { ShopEventType } from '../ShopEventType';
import { ShopWinType } from '../ShopWinType';
import { BuyWnd, type Payment } from './BuyWnd';

/** Buys one piece in the market of a defeated force, in its own payment. */
export class ShopNpcBuyWnd extends BuyWnd<ShopLine> {
  protected override initView(): void {
    super.initView();
    this._propNum.enabled = false;
  }

  protected override updateWindow(line: ShopLine): void {
    this._btnGoldBuy.label = sentence('Widget_NpcShopBuy');
    this.offer(line);
  }

  protected get payments(): Payment[] {
    const { type, payType } = this._data;
    const way = (button: Payment['button'], balance: number, lacking: string, pay = 1): Payment => ({ button, balance, refuse: () => hint(lacking), ask: () => this.send(pay) });
    if (payType === C.PAYTYPE_GOLD) return [way(this._btnGoldBuy, UserInfoModel.objCity.nGold, 'Widget_BlendBuilding_toBlend')];
    if (payType === C.PAYTYPE_MARK) return [way(this._btnScoreBuy, UserInfoModel.nFieldMark, 'Dlg_Shop_onBuy_2')];
    const ingots = way(this._btnMoneyBuy, UserInfoModel.nMoney, 'Dlg_Shop_onBuy');
    return Number(Ini_Rules.ruleNpcStoreItemDict[type]?.nGold) > 0 ? [ingots, way(this._btnPresentBuy, UserInfoModel.nPresent, 'Dlg_Shop_onBuy_1', 2)] : [ingots];
  }

  /** One piece a day: the market closes with it. */
  private send(pay: number): void {
    const { npcType = 0, npcLevel = 0, type } = this._data;
    ask('NET_COMM_NPCSHOP_BUY', { type: npcType, level: npcLevel, prop: type, pay });
    WndUtils.closeByEvent(ShopEventType.OPEN_SHOP, ShopWinType.Shop_Wnd);
  }
}
