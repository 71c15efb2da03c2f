import { announce } from '../../../core/GEventDispatcher';
import { sha256 } from '../../../platform/digest';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { LockerPadWnd } from './LockerPadWnd';

/** A guarded request that waits for the password, with the event that sends it. */
interface Guarded {
  event: string;
  param: { password?: string };
}

/** Asks for the lock password before a guarded action; the server judges it together with the action. */
export class LockerCheckPasswordWnd extends LockerPadWnd<Guarded> {
  declare txtPassword: VirtualTextInput;

  protected get passwords(): VirtualTextInput[] {
    return [this.txtPassword];
  }

  protected submit(): void {
    const { event, param } = this._data;
    param.password = sha256(this.txtPassword.text);
    announce(event, param);
    this.close();
  }
}
