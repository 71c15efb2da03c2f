import { announce } from '../../../core/GEventDispatcher';
import { GlobalModel } from '../../../core/GlobalModel';
import { ServerConfig } from '../../../core/ServerConfig';
import { WndUtils } from '../../../core/WndUtils';
import { Server } from '../../../net/Server';
import type { Button, CheckBox } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import type { TextInput } from '../../../platform/controls/TextInput';
import { vault } from '../../../platform/vault';
import { sentence } from '../../../rules/LangPack2';
import { Language } from '../../../rules/Language';
import { Alert } from '../../../ui/alerts/Alert';
import { WorldmapEventType } from '../../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../../worldmap/WorldmapWinType';
import { accountName, enterAccount, limitOf } from '../account';
import { LoginDataCache } from '../LoginDataCache';
import { LoginEventType } from '../LoginEventType';
import { LoginUtils, type SavedUser } from '../LoginUtils';
import { LoginWinType } from '../LoginWinType';
import { serverText } from '../servers';
import { LoginScene } from './LoginScene';
import { LoginUsersItem, type LoginUsersView } from './LoginUsersView';

/** Name and password, with the accounts that this device remembers. Opened with an account that has just been made, it holds that. */
export class LoginWnd extends LoginScene<{ name: string; password: string } | undefined> {
  declare _imgBg: Picture;
  declare _txUserName: TextInput;
  declare _txPassword: TextInput;
  declare _btnLogin: Button;
  declare _btnRegister: Button;
  declare _btnShare: Button;
  declare _btnExpend: Button;
  declare _btnSavePass: CheckBox;
  declare _usersView: LoginUsersView;
  declare serverBg: Group;
  declare txtServer: Label;
  declare txtSelect: Label;
  declare _txCopyRight: Label;
  declare _txClientVersion: Label;
  declare _txHealthy1: Label;
  declare _txHealthy2: Label;
  declare _txtEnterTips: Label;
  private readonly cache = LoginDataCache.instance;

  protected override initView(): void {
    const text = (key: string): string => Language.aq(key) ?? '';
    this._txUserName.prompt = text('lang29');
    this._txPassword.prompt = text('lang30');
    this._txCopyRight.text = text('lang31');
    this._txHealthy1.text = text('lang52');
    this._txHealthy2.text = text('lang53');
    this._txClientVersion.text = GlobalModel.CLIENT_VERSION;
    this._txUserName.maxChars = limitOf('userNameLimit');
    this._txPassword.maxChars = limitOf('userPasswordLimit');
    // One channel registers its players itself.
    if (GlobalModel.instance.spName === 'corveth') this._btnRegister.included = false;
    // What cannot be kept safely on this device is not offered.
    this._btnSavePass.included = vault.available;

    this._imgBg.on('tap', () => this.showUsers(false));
    this._btnLogin.on('tap', this.onLogin, this);
    this._btnShare.included = GlobalModel.instance.canShare;
    this._btnShare.on('tap', () => GlobalModel.instance.share());
    this._btnRegister.on('tap', () => this.open(LoginWinType.REGISTE_WIN));
    this.serverBg.on('tap', () => this.open(LoginWinType.SELECT_SERVER_WIN));
    this._btnExpend.on('tap', () => this.showUsers(!this._usersView.visible));
    this._btnSavePass.on('change', this.askSavePass, this);
    this.leadOn(this._txUserName, this._txPassword);
    this._txPassword.on('enter', () => this._btnLogin.enabled && this.onLogin());

    this.listen(LoginEventType.MSG_RECEIVE_SERVER_LIST, () => this.showServer());
    this.listen(LoginEventType.MSG_LOGIN_RESULT, () => this.release());
    this.listen(LoginUsersItem.LOGIN_USERITEM_CLICK, (user) => this.chooseUser(user));

    this.cache.isCheckBoxPassSelect = LoginUtils.savesPasswords;
    const [latest] = LoginUtils.savedUsers;
    if (latest) this.fill(latest);
  }

  protected override addEvents(): void {
    super.addEvents();
    this.release();
  }

  protected override removeEvents(): void {
    super.removeEvents();
    this._txtEnterTips.visible = false;
    this.showUsers(false);
  }

  protected override updateWindow(account?: { name: string; password: string }): void {
    if (account) [this._txUserName.text, this._txPassword.text] = [account.name, account.password];
    this._btnSavePass.selected = this.cache.isCheckBoxPassSelect;
    this._btnExpend.included = LoginUtils.savedUsers.length > 0;
    if (!ServerConfig.instance.currentSelectedServer) announce(LoginEventType.MSG_REQUEST_SERVER_LIST);
  }

  protected override appear(): void {
    super.appear();
    this.showServer();
  }

  private showServer(): void {
    const server = ServerConfig.instance.currentSelectedServer;
    this.txtServer.text = server ? serverText(server) : '';
    this.txtSelect.text = server ? sentence('change_server') : '';
  }

  // --- remembered accounts

  private showUsers(shown: boolean): void {
    const users = shown ? LoginUtils.savedUsers : [];
    this._usersView.visible = users.length > 0;
    this._usersView.showUsers(users);
  }

  private chooseUser(user: SavedUser): void {
    this.fill(user);
    this.showUsers(false);
    const server = LoginUtils.getUserNameToServer(user.user);
    if (!server) return;
    ServerConfig.instance.setRecentServer(server.id);
    this.showServer();
  }

  private fill({ user, pass, savePass }: SavedUser): void {
    this._txUserName.text = user;
    this._txPassword.text = '';
    if (savePass === '1') void vault.open(pass).then((password) => {
      // The player may have gone on meanwhile.
      if (this._txUserName.text === user && !this._txPassword.text) this._txPassword.text = password;
    });
  }

  /** The tick follows the answer, not the touch. */
  private askSavePass(): void {
    const show = (): void => void (this._btnSavePass.selected = this.cache.isCheckBoxPassSelect);
    show();
    const answer = (result: number): void => {
      if (result === Alert.YES) LoginUtils.enableUserPass();
      else LoginUtils.cancelUserPass(accountName(this._txUserName.text));
      show();
    };
    const question = sentence('Quenlor_remPwdTip') + sentence('Quenlor_remPwdTip2');
    Alert.show(question, answer, { yesLabel: Language.aq('lang16'), noLabel: Language.aq('lang17') });
  }

  // --- login

  private onLogin(): void {
    if (Server.instance.connected) {
      this._btnLogin.enabled = false;
      WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE);
      return;
    }
    if (this.cache.isClickLoginBtn) return;
    this.cache.isClickLoginBtn = true;
    this._btnLogin.enabled = false;
    this._txtEnterTips.visible = true;
    enterAccount(this._txUserName.text, this._txPassword.text);
    announce(LoginEventType.MSG_LOGIN);
  }

  /** The player can log in, or try again. */
  private release(): void {
    this.cache.isClickLoginBtn = false;
    this._btnLogin.enabled = true;
    this._txtEnterTips.visible = false;
  }
}
