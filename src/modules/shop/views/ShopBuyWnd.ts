import { UserInfoModel } from '../../../models/UserInfoModel';
import { NetCmd } from '../../../net/NetCmd';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { tell } from '../../../ui/alerts/hints';
import { dispatchGuarded } from '../../../ui/utils/dispatchGuarded';
import { ShopDataCache } from '../ShopDataCache';
import { ShopEventType } from '../ShopEventType';
import { BuyWnd, type Payment } from './BuyWnd';

/** Buys any number of an item of the shop, or exchanges points for it. */
export class ShopBuyWnd extends BuyWnd<undefined> {
  private type = 0;
  private forPoints = false;

  protected override updateWindow(): void {
    const { buyPropType, currentShopType } = ShopDataCache.instance;
    this.type = buyPropType;
    this.forPoints = currentShopType === C.SHOP_JIFENDUIHUAN;
    this._btnGoldBuy.label = sentence('Widget_ShopBuy_lblTip_1');
    this.offer({ type: buyPropType, payType: this.forPoints ? C.PAYTYPE_MARK : C.PAYTYPE_MONEY });
    if (!this.forPoints) return;
    this._numTips.text = sentence('Widget_ShopBuy_1');
    this._totalTips.text = sentence('Widget_ShopBuy_2');
  }

  protected get payments(): Payment[] {
    const { type } = this;
    if (this.forPoints) {
      const refuse = (): void => {
        tell('Dlg_Shop_onBuy_2');
        this.close();
      };
      const ask = (num: number): void => dispatchGuarded(NetCmd.NET_COMM_SHOPEXCHANGEPROP, ShopEventType.NET_COMM_SHOPEXCHANGEPROP_REQUEST, { type, num });
      return [{ button: this._btnScoreBuy, balance: UserInfoModel.nFieldMark, refuse, ask }];
    }
    const pay = (paytype: number) => (num: number): void => dispatchGuarded(NetCmd.NET_COMM_SHOPBUYPROP, ShopEventType.NET_COMM_SHOPBUYPROP_REQUEST, { type, num, paytype });
    const ingots = { button: this._btnMoneyBuy, balance: UserInfoModel.nMoney, refuse: () => tell('Dlg_Shop_onBuy'), ask: pay(1) };
    const gifts = { button: this._btnGoldBuy, balance: UserInfoModel.nPresent, refuse: () => tell('Dlg_Shop_onBuy_1'), ask: pay(2) };
    return Math.trunc(Number(Ini_Rules.rulePropDict[type]?.nGold)) ? [ingots, gifts] : [ingots];
  }
}
