import { announce } from '../core/GEventDispatcher';
import { GlobalMessage } from '../core/GlobalMessage';
import { GlobalModel } from '../core/GlobalModel';
import { onePerPage } from '../core/single';
import { Logger } from '../platform/Logger';
import { ServerConfig } from '../core/ServerConfig';
import { ServerProviderTypeEnum } from '../core/ServerProviderTypeEnum';
import { TimerManager } from '../core/TimerManager';
import { fillUrl } from '../core/utils/fillUrl';
import { LoginEventType } from '../modules/login/LoginEventType';
import { HttpServer } from '../net/HttpServer';
import { shell } from '../platform/host';
import { Language } from '../rules/Language';
import { Alert } from '../ui/alerts/Alert';
import { H5SdkController } from './H5SdkController';
import { ReconnectController } from './ReconnectController';

const { CORVETH_ANDROID, CORVETH_IOS, TOLVANE_H5 } = ServerProviderTypeEnum;

/** A payment order of the browser channel, as the account server signed it. */
interface Order {
  result: number;
  amount: unknown;
  cpOrderId: unknown;
  sign: unknown;
}

/** Why an order was refused; any other answer is a failure. */
const REFUSALS: Readonly<Record<number, string>> = { [-1]: 'lang49', [-8]: 'lang50' };

/** Login and payment on editions of the game where a channel has its own: in the app around the client, or on the page. */
export class ExternalInterfaceController {
  static get instance(): ExternalInterfaceController {
    return onePerPage(this);
  }

  private readonly model = GlobalModel.instance;
  /** The app has named the channel; the client configuration cannot change it any more. */
  private shellChannel?: string;

  constructor() {
    if (!this.model.isShellClient) {
      this.receiveSp(this.model.spName);
      this.registerAllSdkController();
      return;
    }
    shell.addCallback('sendSp', (channel) => this.receiveSp((this.shellChannel = channel)));
    shell.addCallback('corvethLoginSuccess', (text) => this.corveth_login_success(text));
    shell.call('requestSp');
  }

  registerAllSdkController(): void {
    H5SdkController.instance.init();
  }

  /** The client configuration has been read, and may have named the channel. */
  onGameConfig(): void {
    this.receiveSp(this.shellChannel ?? this.model.spName);
  }

  receiveSp(channel: string): void {
    Logger.info('当前平台名字：', channel);
    this.model.spName = channel;
    if (([CORVETH_ANDROID, CORVETH_IOS, TOLVANE_H5] as string[]).includes(channel)) this.model.loginFromClient = false;
  }

  // --- login

  login(): void {
    const { isInReconnecting, spLoginTimeOutDelay } = ReconnectController.instance;
    if (isInReconnecting) TimerManager.instance.doOnce(spLoginTimeOutDelay, this.onSpLoginTimeOut, this);
    switch (this.model.spName) {
      case CORVETH_ANDROID:
      case CORVETH_IOS:
        this.corveth_login();
        break;
      case TOLVANE_H5:
        H5SdkController.instance.init();
        H5SdkController.instance.login((result) => this.onTolvaneLogin(result));
    }
  }

  logout(): void {
    if (this.isCorvethShell()) this.corveth_logOut();
  }

  corveth_login(): void {
    shell.call('showLoginView');
  }

  corveth_logOut(): void {
    shell.call('logOut');
  }

  /** The token and, after "&", whether the account is on the channel's white list. */
  corveth_login_success(text: string): void {
    const [token, listed] = text.split('&');
    Logger.info('corveth login', parseInt(listed, 10) ? 'white list' : '');
    this.model.corveth_token = token;
    this.checkAccount(token);
  }

  tolvane_login_success(sid: string): void {
    this.model.tolvane_sid = sid;
    this.checkAccount(sid);
  }

  onSpLoginTimeOut(): void {
    Alert.show(Language.aq('lang41') ?? '', () => this.login(), { title: Language.aq('lang28'), needCancel: false, urgent: true });
  }

  private onTolvaneLogin(text?: string): void {
    // The player has left the channel's login.
    if (!text) return;
    const { error, message, sid } = JSON.parse(text) as { error?: string; message?: string; sid?: string };
    if (error === 'true') GlobalMessage.getInstance().showText(message ?? '', GlobalMessage.MESSAGE_WARNING);
    else this.tolvane_login_success(sid ?? '');
  }

  /** What the channel gave stands for the password. */
  private checkAccount(token: string): void {
    TimerManager.instance.clearTimer(this.onSpLoginTimeOut, this);
    this.model.strPassword = token;
    announce(LoginEventType.MSG_CHECK_ACCOUNT);
  }

  private isCorvethShell(): boolean {
    return this.model.spName === CORVETH_ANDROID || this.model.spName === CORVETH_IOS;
  }

  // --- payment

  /** The player's name at the channel, if the channel has told it. */
  private get account(): string {
    return this.model.platform_username || this.model.strNewUserName;
  }

  pay(...args: [item: string | number, second?: string | number]): void {
    switch (this.model.spName) {
      case CORVETH_ANDROID:
        this.corveth_pay_android(args[0]);
        break;
      case CORVETH_IOS:
        this.corveth_pay_ios(args[0], args[1] ?? '');
        break;
      case TOLVANE_H5:
        this.tolvane_pay_h5(args[0]);
    }
  }

  corveth_pay_android(item: string | number): void {
    shell.call('showPayView', ['1012', this.model.strServerID, this.account, item].join('&'));
  }

  corveth_pay_ios(item: string | number, second: string | number): void {
    shell.call('showPayView', [this.account, item, second, this.model.strServerID].join('&'));
  }

  tolvane_pay_h5(item: string | number): void {
    const { payUrl, httpHost } = ServerConfig.instance.serverConfigVo;
    const url = fillUrl(payUrl, httpHost, this.account, this.model.strServerID, item);
    HttpServer.instance.send(url, '', this, (_token, order: Order) => this.onTolvaneOrderSuccess(order), () => this.onTolvaneOrderFault());
  }

  onTolvaneOrderSuccess({ result, amount, cpOrderId, sign }: Order): void {
    if (result !== 1) {
      this.refuse(REFUSALS[result]);
      return;
    }
    const order = { amount, accountID: this.account, cpOrderId, sign };
    H5SdkController.instance.pay(order, () => Logger.info('The channel has answered the payment'));
  }

  onTolvaneOrderFault(): void {
    this.refuse();
  }

  private refuse(reason = 'lang51'): void {
    GlobalMessage.getInstance().showText(Language.aq(reason) ?? '', GlobalMessage.MESSAGE_WARNING);
  }
}
