import { GlobalMessage } from '../../../core/GlobalMessage';
import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { PrincessModel } from '../../../models/PrincessModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';

const [INGOTS, GIFTS] = [1, 2];
/** More do not fit into the request. */
const MOST = 32767;

/** How many of a jewel, and how they are paid. */
export class PrincessJewelBuyWnd extends NormalWnd<{ nPropType: number }> {
  declare imgPic: Picture;
  declare lblName: Label;
  declare taIntro: Label;
  declare lblPrice: Label;
  declare inputNum: VirtualTextInput;
  declare lblCount: Label;
  declare _btnMoneyBuy: Button;
  declare _btnGoldBuy: Button;
  declare _btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this.inputNum.on('change', this.reckon, this);
    const pay = (): void => this.buy(INGOTS, 'princess_msg3');
    this._btnMoneyBuy.on('tap', pay);
    this.inputNum.on('enter', pay);
    this._btnGoldBuy.on('tap', () => this.buy(GIFTS, 'princess_msg5'));
    this._btnCancel.on('tap', () => this.close());
  }

  protected override updateWindow({ nPropType }: { nPropType: number }): void {
    const rule = Ini_Rules.rulePrincessJewelryDic[nPropType];
    this.imgPic.source = `princess_jewel_${rule?.nPic}`;
    this.lblName.text = rule?.strName ?? '';
    this.taIntro.text = (rule?.strIntro ?? '').replace(/\s*\n\s*/g, '');
    this.lblPrice.text = this.price + sentence('command_40');
    this.inputNum.askFor('1');
    this.reckon();
  }

  private get price(): number {
    return PrincessModel.instance.getJewelPrinceByType(this._data.nPropType);
  }

  private get num(): number {
    return Math.min(Math.floor(Number(this.inputNum.text)) || 0, MOST);
  }

  private reckon(): void {
    this.lblCount.text = this.price * Math.max(this.num, 1) + sentence('command_40');
  }

  private buy(nPayType: number, lacking: string): void {
    const { num: nPropNum, _data: { nPropType } } = this;
    if (nPropNum < 1) return hint('Widget_ShopBuy_onBuy');
    if (!PrincessModel.instance.isBuyJewelMoneyEnought(nPropType, nPropNum, nPayType)) return GlobalMessage.getInstance().showText(sentence(lacking), GlobalMessage.MESSAGE_WARNING);
    ask('NET_COMM_PRINCESS_JEWEL_BUY', { nPropType, nPropNum, nPayType });
    this.close();
  }
}
