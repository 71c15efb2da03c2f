import { NetCmd } from '../../../net/NetCmd';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { dispatchGuarded } from '../../../ui/utils/dispatchGuarded';
import { FOR_HORSES } from '../deals';
import { TradeEventType } from '../TradeEventType';
import { TradeSellWnd } from './TradeSellWnd';

/** Offers a piece of equipment. */
export class TradeEquipSellWnd extends TradeSellWnd<{ equipId: number; propType?: number; type: number }> {
  protected override updateWindow({ type }: { type: number }): void {
    const rule = Ini_Rules.rulePropDict[type];
    this.present(`prop_${rule?.nPic}`, sentence('Widget_TradeEquipSell_3', rule?.strName ?? ''), sentence('Widget_TradeEquipSell_4', rule?.strIntro ?? ''));
  }

  protected offer(money: number): void {
    const { equipId: equip, propType } = this._data;
    dispatchGuarded(NetCmd.NET_COMM_TRADE_EQUIP_ORDER, TradeEventType.NET_COMM_TRADE_EQUIP_ORDER_REQUEST, { equip, type: propType === FOR_HORSES ? 1 : 0, money });
  }
}
