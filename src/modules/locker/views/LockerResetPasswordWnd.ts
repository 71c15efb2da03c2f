import { ask } from '../../../models/ask';
import type { Label } from '../../../platform/controls/Label';
import { sha256 } from '../../../platform/digest';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { LockerEventType } from '../LockerEventType';
import { LockerPadWnd } from './LockerPadWnd';
import { MIN_LENGTH } from './LockerSetPasswordWnd';

/** Changes the lock password, for who knows the old one and the answer to his question. */
export class LockerResetPasswordWnd extends LockerPadWnd {
  declare txtOld: VirtualTextInput;
  declare txtPassword: VirtualTextInput;
  declare txtConfirm: VirtualTextInput;
  declare txtAnswer: VirtualTextInput;
  declare lblQuestion: Label;

  protected get passwords(): VirtualTextInput[] {
    return [this.txtOld, this.txtPassword, this.txtConfirm];
  }

  protected override get texts(): VirtualTextInput[] {
    return [this.txtAnswer];
  }

  protected override initView(): void {
    super.initView();
    this.listen(LockerEventType.NET_COMM_LOCKER_GETQUESTION_REPLAY, ({ question }) => (this.lblQuestion.text = question));
  }

  protected override updateWindow(data: undefined): void {
    super.updateWindow(data);
    ask('NET_COMM_LOCKER_GETQUESTION');
  }

  protected submit(): void {
    const [old, password, confirmed, answer] = [...this.passwords, ...this.texts].map(({ text }) => text);
    const sound = this.check([
      [!old, 'Locker_Reset_2'],
      [!password, 'Locker_Reset_3'],
      [password.length < MIN_LENGTH, 'Locker_SetPw_4'],
      [password !== confirmed, 'Locker_Reset_4'],
      [!answer, 'Locker_SetPw_7'],
    ]);
    if (!sound) return;
    const param = { oldPassword: sha256(old), newPassword: sha256(password), answer: sha256(answer) };
    ask('NET_COMM_LOCKER_RESETPW', param);
    this.close();
  }
}
