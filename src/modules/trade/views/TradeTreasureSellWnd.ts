/*
 * Fills the price window for a single treasure and sends the offer. The field kind decides
 * throughout whether nType is looked up among the horses or among the items.
 */
import { ask } from '../../../models/ask';
import { HorseArrModel } from '../../../models/HorseArrModel';
import { PropDictModel } from '../../../models/PropDictModel';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Treasure } from '../TradeManager';
import { TradeSellWnd } from './TradeSellWnd';

/** Offers one rare item, or one rare horse. */
export class TradeTreasureSellWnd extends TradeSellWnd<Treasure> {
  protected override initView(): void {
    super.initView();
    this._title!.text = sentence('Widget_TradeTreasure_13');
  }

  protected override updateWindow({ nType, kind }: Treasure): void {
    if (kind) {
      const horse = Ini_Rules.ruleHorseDict[nType];
      return this.present(`horse_${horse?.nHorsePic}_1`, horse?.strName ?? '', sentence('Widget_HorseTip_5', horse?.strIntro ?? ''));
    }
    const item = Ini_Rules.rulePropDict[nType];
    this.present(`prop_${item?.nPic}`, sentence('Widget_TradeEquipSell_3', item?.strName ?? ''), sentence('Widget_TradeEquipSell_4', item?.strIntro ?? ''));
  }

  protected override refusal(): string | undefined {
    const { nType, kind } = this._data;
    // Asked at the moment of confirming, because the treasure may have gone while the window was
    // open.
    return (kind ? HorseArrModel.hasHorseByType(nType) : PropDictModel.bHavePorpByType(nType)) ? undefined : 'Widget_TradeTreasure_3';
  }

  protected offer(money: number): void {
    const { nType, kind: nKind } = this._data;
    // A horse is offered by its own nId, an item by the fixed number 1. With two horses of the
    // same type, the first in arrHorses is taken; if none is found, 0 is sent.
    const nPropID = nKind ? (HorseArrModel.arrHorses.find((horse) => horse.nType === nType)?.nId ?? 0) : 1;
    ask('NET_COMM_PROP_SELL_TRADE', { nType, num: 1, money, nKind, nPropID });
  }
}
