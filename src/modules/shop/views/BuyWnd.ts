import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { largePicture } from '../../../ui/controls/goods';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { goodOf, priceOf } from '../goodsOnSale';
import type { ShopLine } from '../ShopDataCache';

/** A button with which the player pays. */
export interface Payment {
  button: Button;
  /** How much he has of it. */
  balance: number;
  /** What happens when that is too little. */
  refuse(): void;
  ask(num: number): void;
}

/** The keeper has put a thing on his counter, and beside him lies the bill. */
export abstract class BuyWnd<D> extends NormalWnd<D> {
  declare _propImg: Picture;
  declare coin: Picture;
  declare _propName: Label;
  declare _propIntro: Label;
  declare _priceTips: Label;
  declare _propPrice: Label;
  declare _numTips: Label;
  declare _propNum: VirtualTextInput;
  declare _totalTips: Label;
  declare _priceTotal: Label;
  declare _btnMoneyBuy: Button;
  declare _btnGoldBuy: Button;
  declare _btnScoreBuy: Button;
  declare _btnPresentBuy: Button;
  private price = 0;

  /** The ways in which the present thing can be paid. */
  protected abstract readonly payments: readonly Payment[];

  protected override initView(): void {
    super.initView();
    this._propNum.on('change', this.reckon, this).on('enter', () => this.buy(this.payments[0]));
    for (const button of this.buttons) button.on('tap', () => this.buy(this.payments.find((way) => way.button === button)!));
  }

  private get buttons(): Button[] {
    return [this._btnMoneyBuy, this._btnGoldBuy, this._btnScoreBuy, this._btnPresentBuy];
  }

  protected offer(line: ShopLine): void {
    const { picture, name, intro } = goodOf(line);
    const { price, unit } = priceOf(line);
    this.price = price;
    this._propImg.source = largePicture(picture);
    this._propName.text = name;
    this._propIntro.text = intro;
    this._priceTips.text = sentence(line.payType === C.PAYTYPE_MONEY ? 'Widget_ShopBuy_lblTip' : 'Widget_MarketBuy_lblTip2');
    this._propPrice.text = price + unit;
    this._numTips.text = sentence('Widget_ShopBuy_lblTip4');
    this._totalTips.text = sentence('Widget_ShopBuy_lblTip5');
    this.coin.included = line.payType === C.PAYTYPE_MONEY;
    this._propNum.askFor('1');
    this.reckon();
    const ways = this.payments.map(({ button }) => button);
    for (const button of this.buttons) button.included = ways.includes(button);
  }

  private get num(): number {
    return parseInt(this._propNum.text, 10) || 0;
  }

  private reckon(): void {
    this._priceTotal.text = this.num * this.price;
  }

  private buy({ balance, refuse, ask }: Payment): void {
    if (this.num < 1) return hint('Widget_ShopBuy_onBuy');
    if (this.num * this.price > balance) return refuse();
    this.close();
    ask(this.num);
  }
}
