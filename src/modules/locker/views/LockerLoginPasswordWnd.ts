import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Button } from '../../../platform/controls/Button';
import { sha256 } from '../../../platform/digest';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { LockerEventType } from '../LockerEventType';
import { LockerWinType } from '../LockerWinType';
import { LockerPadWnd } from './LockerPadWnd';

/** The way to the lock's settings for who has a password. */
export class LockerLoginPasswordWnd extends LockerPadWnd {
  declare txtPassword: VirtualTextInput;
  declare btnChange: Button;
  private digest = '';

  protected get passwords(): VirtualTextInput[] {
    return [this.txtPassword];
  }

  protected override initView(): void {
    super.initView();
    this.btnChange.on('tap', () => {
      WndUtils.openByEvent(LockerEventType.OPEN_LOCKER, LockerWinType.LockerResetPassword_Wnd);
      this.close();
    });
    this.listen(LockerEventType.NET_COMM_LOCKER_LOGIN_REPLAY, () => {
      WndUtils.openByEvent(LockerEventType.OPEN_LOCKER, LockerWinType.LockerSetting_Wnd, { first: false, password: this.digest });
      this.close();
    });
  }

  protected submit(): void {
    const { text } = this.txtPassword;
    if (!this.check([[!text, 'Locker_CheckPw_1']])) return;
    this.digest = sha256(text);
    ask('NET_COMM_LOCKER_LOGIN', { password: this.digest });
    // If it is wrong, the next digit begins another one.
    this.txtPassword.element.setSelectionRange(0, text.length);
  }
}
