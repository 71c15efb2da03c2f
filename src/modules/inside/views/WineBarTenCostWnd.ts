import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { askForTen } from '../../../ui/alerts/askTenDraws';
import { itemGood } from '../../../ui/controls/goods';
import type { Slot } from '../../../ui/controls/Slot';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { GeneralEventType } from '../../general/GeneralEventType';

/** Which guests are sent for ten times. */
export class WineBarTenCostWnd extends NormalWnd {
  declare notice: Slot;
  declare card: Slot;
  declare _btnRefresh1: Button;
  declare _btnRefresh2: Button;

  protected override initView(): void {
    super.initView();
    this._btnRefresh1.on('tap', () => this.offer(C.PROP_ZHAOXIANBANG, 'ten_cost_1_1'));
    this._btnRefresh2.on('tap', () => this.offer(C.PROP_MINGJIANGKA, 'ten_cost_1_2'));
    whenStocksChange(this, this.updateWindow);
  }

  protected override updateWindow(): void {
    this.notice.good = itemGood(C.PROP_ZHAOXIANBANG);
    this.card.good = itemGood(C.PROP_MINGJIANGKA);
  }

  private offer(id: number, question: string): void {
    askForTen(id, sentence(question), () => {
      announce(GeneralEventType.MSG_TEN_WINEBARPROPREFRESH, { id });
      this.close();
    });
  }
}
