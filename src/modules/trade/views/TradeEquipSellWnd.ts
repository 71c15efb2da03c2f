import { ask } from '../../../models/ask';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { FOR_HORSES } from '../deals';
import { TradeSellWnd } from './TradeSellWnd';

/** Offers a piece of equipment. */
export class TradeEquipSellWnd extends TradeSellWnd<{ equipId: number; propType?: number; type: number }> {
  protected override updateWindow({ type }: { type: number }): void {
    const rule = Ini_Rules.rulePropDict[type];
    this.present(`prop_${rule?.nPic}`, sentence('Widget_TradeEquipSell_3', rule?.strName ?? ''), sentence('Widget_TradeEquipSell_4', rule?.strIntro ?? ''));
  }

  protected offer(money: number): void {
    const { equipId: equip, propType } = this._data;
    ask('NET_COMM_TRADE_EQUIP_ORDER', { equip, type: propType === FOR_HORSES ? 1 : 0, money });
  }
}
