import { NormalWnd } from '../../../core/NormalWnd';
import { tell } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import type { LockerPad } from './LockerPad';

/** A window that asks for lock passwords. They can be typed, or touched on the pad. */
export abstract class LockerPadWnd<D = undefined> extends NormalWnd<D> {
  declare pad: LockerPad;

  /** The fields for passwords, the first one first. */
  protected abstract get passwords(): VirtualTextInput[];
  /** Those for other texts. */
  protected get texts(): VirtualTextInput[] {
    return [];
  }

  protected abstract submit(): void;

  protected override initView(): void {
    super.initView();
    for (const field of this.passwords) {
      field.displayAsPassword = true;
      // Else browsers offer to keep it, and whoever sits down here later could open the lock. Chrome passes over "off".
      field.element.autocomplete = 'one-time-code';
      field.on('focusIn', () => (this.pad.field = field));
    }
    for (const field of [...this.passwords, ...this.texts]) {
      field.followDistance = 0;
      field.on('enter', this.submit, this);
    }
    this.pad._btnOk.on('tap', this.submit, this);
  }

  protected override updateWindow(_data: D): void {
    for (const field of [...this.passwords, ...this.texts]) field.text = '';
    this.pad.field = this.passwords[0];
    this.pad.deal();
    this.passwords[0].askFor();
  }

  /** Tells the first fault that there is. */
  protected check(faults: readonly [isFault: boolean, text: string][]): boolean {
    const fault = faults.find(([isFault]) => isFault);
    if (fault) tell(fault[1]);
    return !fault;
  }
}
