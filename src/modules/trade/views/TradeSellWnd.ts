/*
 * Forms the base of a window that asks for a price. A subclass fills it through present; the
 * button or the enter key then leads to confirm, which checks the input, closes the window and
 * passes the price to offer.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { hint } from '../../../ui/alerts/hints';
import { largePicture } from '../../../ui/controls/goods';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';

/** Asks at which price a thing is offered. */
export abstract class TradeSellWnd<D> extends NormalWnd<D> {
  declare image: Picture;
  declare lblName: Label;
  declare txtIntro: Label;
  declare txtInput: VirtualTextInput;
  declare okBtn: Button;
  declare colseBtn: Button;

  protected abstract offer(money: number): void;
  /** The text to tell the player where the thing cannot be offered any more. */
  protected refusal(): string | undefined {
    return undefined;
  }

  protected override initView(): void {
    super.initView();
    this.okBtn.on('tap', this.confirm, this);
    this.txtInput.on('enter', this.confirm, this);
    this.colseBtn.on('tap', () => this.close());
  }

  protected present(picture: string, name: string, intro: string): void {
    this.image.source = largePicture(picture);
    this.lblName.text = name;
    this.txtIntro.text = intro;
    this.txtInput.askFor();
  }

  private confirm(): void {
    const money = parseInt(this.txtInput.text, 10) || 0;
    // The subclass's refusal goes first, so a thing that is gone is reported even if the price is
    // wrong too. A price of 0, a negative one or no number at all is refused.
    const refusal = this.refusal() ?? (money <= 0 ? 'Widget_TradeEquipSell_5' : undefined);
    if (refusal) return hint(refusal);
    this.close();
    // The window is already closed here, so an offer that reads _data relies on close leaving it
    // in place.
    this.offer(money);
  }
}
