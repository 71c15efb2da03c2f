import { BaseMediator } from '../../core/BaseMediator';
import { GlobalModel } from '../../core/GlobalModel';
import { UIParam, type UIParamEvent } from '../../core/UIParam';
import { WndUtils } from '../../core/WndUtils';
import { ExternalInterfaceController } from '../../session/ExternalInterfaceController';
import { LoginEventType } from './LoginEventType';
import { LoginProxy } from './LoginProxy';
import { LoginWinType } from './LoginWinType';

export class LoginMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(LoginEventType.MSG_OPEN_LOGIN, {
      [LoginWinType.LOGIN_USER_WIN]: 'LoginWnd',
      [LoginWinType.REGISTE_WIN]: 'LoginRegisterWnd',
      [LoginWinType.CREATE_ROLE_WIN]: 'LoginCreateRoleWnd',
      [LoginWinType.START_GET_GEN]: 'LoginSelectGenWnd',
      [LoginWinType.SELECT_SERVER_WIN]: 'LoginSelectServerWnd',
      [LoginWinType.Login_InitWnd]: 'LoginInitWnd',
      [LoginWinType.Login_PrivacyWnd]: 'PrivacyWnd',
      [LoginWinType.Login_HotTestWnd]: 'HotTestWnd',
    });
  }

  protected override addEvents(): void {
    const proxy = LoginProxy.instance;
    this.listen(LoginEventType.MSG_LOGIN, proxy.login, proxy);
    this.listen(LoginEventType.MSG_LOGIN_DIRECTLY, proxy.login, proxy);
    this.listen(LoginEventType.MSG_CHECK_ACCOUNT, proxy.login, proxy);
    this.listen(LoginEventType.MSG_REGISTER, proxy.register, proxy);
    this.listen(LoginEventType.MSG_CREATE_ROLE, proxy.createrole, proxy);
    this.listen(LoginEventType.MSG_REQUEST_SERVER_LIST, proxy.serverList, proxy);
    this.listen(LoginEventType.MSG_REQUEST_CONFIG, proxy.serverConfig, proxy);
  }
  /** Where the channel logs its players in, the first screen leads there instead of to our login window. */
  protected override onOpen(e: UIParamEvent): void {
    const { winType, showType } = e.param;
    const { loginFromClient, theScene } = GlobalModel.instance;
    if (loginFromClient || winType !== LoginWinType.LOGIN_USER_WIN || showType === UIParam.CLOSE) super.onOpen(e);
    else if (theScene && theScene === this.getView('LoginInitWnd')) ExternalInterfaceController.instance.login();
    else WndUtils.openByEvent(LoginEventType.MSG_OPEN_LOGIN, LoginWinType.Login_InitWnd);
  }
}
