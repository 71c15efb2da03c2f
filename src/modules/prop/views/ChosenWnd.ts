import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Exhibit } from '../../../ui/controls/Exhibit';

/** Shows what the player has chosen, and asks whether it is the right thing. With a yes the window of the choice goes too. */
export abstract class ChosenWnd<D extends { chosen(): void }> extends NormalWnd<D> {
  declare exhibit: Exhibit;
  declare btnOk: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this.btnOk.on('tap', this.confirm, this);
    this.btnCancel.on('tap', () => this.close());
  }

  /** Both windows are gone before what follows, which may open one itself. */
  protected confirm(): void {
    const { chosen } = this._data;
    this.close();
    WndUtils.closePreWndow();
    chosen();
  }
}
