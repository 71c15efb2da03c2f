import { announce, type EventName } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Exhibit } from '../../../ui/controls/Exhibit';

/** Shows what the player has chosen, and asks whether it is the right thing. With a yes the window of the choice goes too. */
export abstract class ChosenWnd<D extends { event: EventName }> extends NormalWnd<D> {
  declare exhibit: Exhibit;
  declare btnOk: Button;
  declare btnCancel: Button;

  protected override initView(): void {
    super.initView();
    this.btnOk.on('tap', this.confirm, this);
    this.btnCancel.on('tap', () => this.close());
  }

  /** What goes along with the request. */
  protected abstract readonly param: object;

  /** Both windows are gone before the request, which may open one itself. */
  protected confirm(): void {
    const { _data, param } = this;
    this.close();
    WndUtils.closePreWndow();
    this.send(_data.event, param);
  }

  protected send(event: EventName, param: object): void {
    announce(event, param);
  }
}
