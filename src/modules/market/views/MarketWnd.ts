import type { Label } from '../../../platform/controls/Label';
import type { Group } from '../../../platform/controls/Group';
import type { Picture } from '../../../platform/controls/Picture';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { sentence } from '../../../rules/LangPack2';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { BuildingBaseInfoWnd } from '../../inside/views/BuildingBaseInfoWnd';
import { MarketEventType } from '../MarketEventType';
import type { MarketBuyView, MarketSaleView } from './MarketView';

/** The market: goods for gold, and ingots for goods. */
export class MarketWnd extends BuildingBaseInfoWnd {
  declare _marketGroup: Group;
  declare _marketSaleView: MarketSaleView;
  declare _marketBuyView: MarketBuyView;
  declare beam: Picture;
  declare _txtMoney: Label;
  declare _txtGold: Label;
  protected readonly tabs = [['Widget_MarketSell_btnBuy', '_marketSaleView'], ['command_20', '_marketBuyView']] as const;

  protected override initView(): void {
    super.initView();
    for (const view of [this._marketSaleView, this._marketBuyView]) view.on('change', this.weigh, this);
    for (const event of [MarketEventType.NET_COMM_MARKETSELL_REPLAY, MarketEventType.NET_COMM_MARKETBUY_REPLAY]) this.listen(event, this.clear);
    whenStocksChange(this, this.showPurse);
  }

  protected override showTab(index: number): void {
    super.showTab(index);
    this._marketGroup.visible = index > 0;
    this.clear();
  }

  /** Whoever comes to the scales, or has dealt, begins anew; what he types meanwhile stays. */
  private clear(): void {
    this._marketSaleView.refreshView();
    this._marketBuyView.refreshView();
    this.showPurse();
  }

  private showPurse(): void {
    this._txtMoney.text = sentence('Widget_Market_lblTip1') + UserInfoModel.nMoney;
    this._txtGold.text = sentence('Widget_Market_lblTip2') + Math.floor(UserInfoModel.objCity.nGold);
  }

  /** The scales lean to the dish with what the player gives: ingots on the left, goods on the right. */
  private weigh(): void {
    const [goods, ingots] = [this._marketSaleView, this._marketBuyView].map((view) => (view.visible && view.total > 0 ? 1 : 0));
    this.beam.element.style.rotate = `${5 * (goods - ingots)}deg`;
  }
}
