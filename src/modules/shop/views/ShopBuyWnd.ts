import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { tell } from '../../../ui/alerts/hints';
import type { ShopLine } from '../ShopDataCache';
import { BuyWnd, type Payment } from './BuyWnd';

/** Buys any number of an item of the shop, or exchanges points for it. */
export class ShopBuyWnd extends BuyWnd<ShopLine> {
  private get forPoints(): boolean {
    return this.data.payType === C.PAYTYPE_MARK;
  }

  protected override updateWindow(line: ShopLine): void {
    this._btnGoldBuy.label = sentence('Widget_ShopBuy_lblTip_1');
    this.offer(line);
    if (!this.forPoints) return;
    this._numTips.text = sentence('Widget_ShopBuy_1');
    this._totalTips.text = sentence('Widget_ShopBuy_2');
  }

  protected get payments(): Payment[] {
    const { type } = this.data;
    if (this.forPoints) {
      const refuse = (): void => {
        tell('Dlg_Shop_onBuy_2');
        this.close();
      };
      const exchange = (num: number): void => ask('NET_COMM_SHOPEXCHANGEPROP', { type, num });
      return [{ button: this._btnScoreBuy, balance: UserInfoModel.nFieldMark, refuse, ask: exchange }];
    }
    const pay = (paytype: number) => (num: number): void => ask('NET_COMM_SHOPBUYPROP', { type, num, paytype });
    const ingots = { button: this._btnMoneyBuy, balance: UserInfoModel.nMoney, refuse: () => tell('Dlg_Shop_onBuy'), ask: pay(1) };
    const gifts = { button: this._btnGoldBuy, balance: UserInfoModel.nPresent, refuse: () => tell('Dlg_Shop_onBuy_1'), ask: pay(2) };
    return Math.trunc(Number(Ini_Rules.rulePropDict[type]?.nGold)) ? [ingots, gifts] : [ingots];
  }
}
