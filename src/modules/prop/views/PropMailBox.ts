/*
 * Asks for the name of a lord and sends him a parcel. `wayOf` turns the parcel into what differs
 * between kinds: the good to show, the cost in pigeons and the function that sends it. The same
 * stock check colours the cost and guards the sending.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint, tell } from '../../../ui/alerts/hints';
import type { Exhibit } from '../../../ui/controls/Exhibit';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { wayOf, type Parcel } from '../mailing';

/** Sends something to another lord, by carrier pigeons. */
export class PropMailBox extends NormalWnd<Parcel> {
  protected static override readonly css: string = 'd t c window corners sheet silk';
  declare exhibit: Exhibit;
  declare txtInput: VirtualTextInput;
  declare _consumeStr: Label;
  declare _btnSend: Button;
  declare _btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this._btnSend.on('tap', this.send, this);
    this.txtInput.on('enter', this.send, this);
    this._btnCancel.on('tap', () => this.close());
    // The cost is written again when stocks change, so its colour follows the pigeons that are
    // left.
    whenStocksChange(this, this.price);
  }

  protected override updateWindow(parcel: Parcel): void {
    this.exhibit.good = wayOf(parcel).good;
    this.txtInput.text = '';
    this.price();
  }

  private price(): void {
    const { cost } = wayOf(this._data);
    this._consumeStr.text = sentence('Widget_EquipTip_Mail_2', cost);
    this._consumeStr.style = this.holds(cost) ? 'defaultsy_8' : 'defaulth5_33';
  }

  private holds(pigeons: number): boolean {
    return PropDictModel.bHavePorpByType(ConstantGlobal.PROP_FEIGEXINSHI, pigeons);
  }

  private send(): void {
    const { cost, send } = wayOf(this._data);
    const { name } = this.txtInput;
    // A missing name is told before a lack of pigeons, and both leave the window open for another
    // try.
    if (!name) return tell('letter_friends_4');
    if (!this.holds(cost)) return hint('Widget_EquipTip_Mail_4');
    // Cost and sender were taken from the parcel above, so nothing is read from the window's data
    // after it closes.
    this.close();
    send(name);
  }
}
