import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { sha256 } from '../../../platform/digest';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { LockerEventType } from '../LockerEventType';
import { LockerWinType } from '../LockerWinType';
import { LockerPadWnd } from './LockerPadWnd';

/** The shortest password that the lock takes. */
export const MIN_LENGTH = 6;

/** Sets the first lock password, and the question that allows to change it. */
export class LockerSetPasswordWnd extends LockerPadWnd {
  declare txtPassword: VirtualTextInput;
  declare txtConfirm: VirtualTextInput;
  declare txtQuestion: VirtualTextInput;
  declare txtAnswer: VirtualTextInput;
  private digest = '';

  protected get passwords(): VirtualTextInput[] {
    return [this.txtPassword, this.txtConfirm];
  }

  protected override get texts(): VirtualTextInput[] {
    return [this.txtQuestion, this.txtAnswer];
  }

  protected override initView(): void {
    super.initView();
    this.listen(LockerEventType.NET_COMM_LOCKER_SETPW_REPLAY, () => {
      WndUtils.openByEvent(LockerEventType.OPEN_LOCKER, LockerWinType.LockerSetting_Wnd, { first: true, password: this.digest });
      this.close();
    });
  }

  protected submit(): void {
    const [password, confirmed, question, answer] = [...this.passwords, ...this.texts].map(({ text }) => text);
    const sound = this.check([
      [!password, 'Locker_CheckPw_1'],
      [password.length < MIN_LENGTH, 'Locker_SetPw_4'],
      [password !== confirmed, 'Locker_SetPw_5'],
      [!question, 'Locker_SetPw_6'],
      [!answer, 'Locker_SetPw_7'],
    ]);
    if (!sound) return;
    this.digest = sha256(password);
    ask('NET_COMM_LOCKER_SETPW', { password: this.digest, question, answer: sha256(answer) });
  }
}
