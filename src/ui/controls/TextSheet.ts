import { NormalWnd } from '../../core/NormalWnd';
import type { Button } from '../../platform/controls/Button';
import type { Label } from '../../platform/controls/Label';
import type { Scroller } from '../../platform/controls/Scroller';
import { copyText } from '../../platform/web';
import { hint } from '../alerts/hints';

/** A touch that lasts as long copies the text, in milliseconds. */
const LONG = 500;

/** A window that is a sheet of paper with a long text. */
export abstract class TextSheet<D> extends NormalWnd<D> {
  protected static override readonly css: string = 'd t c window unfolded';
  declare _scroller: Scroller;
  declare taContent: Label;
  declare btnClose: Button;
  private touched = 0;

  protected override initView(): void {
    super.initView();
    this.btnClose.on('tap', () => this.close());
    this._scroller.on('begin', () => (this.touched = Date.now()));
    this._scroller.on('end', () => Date.now() - this.touched >= LONG && void this.copy());
  }

  private async copy(): Promise<void> {
    hint((await copyText(this.taContent.text)) ? 'copy_text_success' : 'copy_text_refused');
  }
}
