import { ask } from '../../../models/ask';
import type { RequestName } from '../../../net/messages';
import { sha256 } from '../../../platform/digest';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { LockerPadWnd } from './LockerPadWnd';

/** A request that waits for the password. */
interface Guarded {
  event: RequestName;
  param: object;
}

/** Asks for the lock password before a guarded action; the server judges it together with the action. */
export class LockerCheckPasswordWnd extends LockerPadWnd<Guarded> {
  declare txtPassword: VirtualTextInput;

  protected get passwords(): VirtualTextInput[] {
    return [this.txtPassword];
  }

  protected submit(): void {
    const { event, param } = this._data;
    ask(event, { ...param, password: sha256(this.txtPassword.text) });
    this.close();
  }
}
