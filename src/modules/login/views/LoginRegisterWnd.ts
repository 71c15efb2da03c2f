import { announce } from '../../../core/GEventDispatcher';
import type { Button } from '../../../platform/controls/Button';
import type { TextInput } from '../../../platform/controls/TextInput';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { tell } from '../../../ui/alerts/hints';
import { accountName, enterAccount, limitOf } from '../account';
import { LoginEventType } from '../LoginEventType';
import { LoginWinType } from '../LoginWinType';
import { LoginScene } from './LoginScene';

export class LoginRegisterWnd extends LoginScene {
  declare _txUserName: TextInput;
  declare _txPassword1: TextInput;
  declare _txPassword2: TextInput;
  declare _btnRegister: Button;
  declare _btnBack: Button;

  protected override initView(): void {
    // What could not be typed at the login must not be chosen here.
    this._txUserName.maxChars = limitOf('userNameLimit');
    this._txPassword1.maxChars = this._txPassword2.maxChars = limitOf('userPasswordLimit');
    // Else they open with the password of another account filled in.
    this._txPassword1.element.autocomplete = this._txPassword2.element.autocomplete = 'new-password';
    this._btnRegister.on('tap', this.onRegister, this);
    this._btnBack.on('tap', () => this.open(LoginWinType.LOGIN_USER_WIN));
    this.leadOn(this._txUserName, this._txPassword1);
    this.leadOn(this._txPassword1, this._txPassword2);
    this._txPassword2.on('enter', this.onRegister, this);
    this.listen(LoginEventType.MSG_REGISTER_SUCCESS, () => {
      const account = { name: this._txUserName.text, password: this._txPassword1.text };
      Alert.show(sentence('RegisterPage_RegResult1'), () => this.open(LoginWinType.LOGIN_USER_WIN, account), { needCancel: false });
    });
  }

  protected override updateWindow(): void {
    for (const field of [this._txUserName, this._txPassword1, this._txPassword2]) field.text = '';
  }

  private onRegister(): void {
    const fault = this.check();
    if (fault) {
      tell(fault);
      return;
    }
    enterAccount(this._txUserName.text, this._txPassword1.text);
    announce(LoginEventType.MSG_REGISTER);
  }

  private check(): string | undefined {
    const name = accountName(this._txUserName.text);
    const [password, again] = [this._txPassword1, this._txPassword2].map(({ text }) => text.toLowerCase());
    if (!name) return 'Quenlor_CheckLogin1';
    if (name.length < 3) return 'Quenlor_CheckLogin3';
    if (!password) return 'Quenlor_CheckLogin2';
    if (password.length < 6) return 'Quenlor_CheckLogin4';
    return password === again ? undefined : 'RegisterPage_CheckReg3';
  }
}
