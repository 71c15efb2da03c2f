import type { Button } from '../../../platform/controls/Button';
import { Component } from '../../../platform/display/Component';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';

/** Digits in a new order every time, so that nobody reads a password off the places that are touched. */
export class LockerPad extends Component {
  declare _btnNumBack: Button;
  declare _btnOk: Button;
  private digits: Button[] = [];
  private _field?: VirtualTextInput;

  protected override childrenCreated(): void {
    this.digits = Array.from({ length: 10 }, (_, i) => this.partNamed<Button>(`_btnNum${i}`));
    for (const key of this.digits) key.on('tap', () => this.field?.type(this.field.kept + key.label));
    this._btnNumBack.on('tap', () => this.field?.type(this.field.text.slice(0, -1)));
    // The field keeps the focus, and with it the keys of a real keyboard.
    this.element.addEventListener('mousedown', (e) => e.preventDefault());
  }

  /** The field into which the keys write. */
  get field(): VirtualTextInput | undefined {
    return this._field;
  }

  set field(field: VirtualTextInput | undefined) {
    this._field?.element.classList.remove('on');
    field?.element.classList.add('on');
    this._field = field;
  }

  deal(): void {
    const rest = [...this.digits.keys()];
    for (const key of this.digits) key.label = String(rest.splice(Math.floor(Math.random() * rest.length), 1)[0]);
  }
}
