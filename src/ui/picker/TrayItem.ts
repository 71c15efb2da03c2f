import type { Label } from '../../platform/controls/Label';
import { ItemRenderer } from '../../platform/controls/List';
import type { Slot } from '../controls/Slot';
import type { Choice } from './PickerWnd';

/** A thing on the tray, with its name. */
export class TrayItem extends ItemRenderer<Choice> {
  declare slot: Slot;
  declare lbl: Label;

  protected override dataChanged(): void {
    const { good } = this.data;
    this.slot.good = good;
    this.lbl.text = good.name;
    this.element.classList.toggle('lacking', !!good.lacking);
  }
}
