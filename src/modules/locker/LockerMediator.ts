import { BaseMediator } from '../../core/BaseMediator';
import { LockerEventType } from './LockerEventType';
import { LockerProxy } from './LockerProxy';
import { LockerWinType } from './LockerWinType';

export class LockerMediator extends BaseMediator {
  private static _instance?: LockerMediator;
  static get instance(): LockerMediator {
    return (this._instance ??= new LockerMediator());
  }

  private readonly proxy = LockerProxy.instance;

  constructor() {
    super();
    this.bind(LockerEventType.OPEN_LOCKER, {
      [LockerWinType.LockerCheckPassword_Wnd]: 'LockerCheckPasswordWnd',
      [LockerWinType.LockerLoginPassword_Wnd]: 'LockerLoginPasswordWnd',
      [LockerWinType.LockerSetPassword_Wnd]: 'LockerSetPasswordWnd',
      [LockerWinType.LockerResetPassword_Wnd]: 'LockerResetPasswordWnd',
      [LockerWinType.LockerSetting_Wnd]: 'LockerSettingWnd',
    });
  }

  protected override addEvents(): void {
    const { proxy } = this;
    this.listen(LockerEventType.NET_COMM_LOCKER_RESETPW_REQUEST, proxy.locker_resetpw, proxy);
    this.listen(LockerEventType.NET_COMM_LOCKER_CONFIG_REQUEST, proxy.locker_config, proxy);
    this.listen(LockerEventType.NET_COMM_LOCKER_LOGIN_REQUEST, proxy.locker_login, proxy);
    this.listen(LockerEventType.NET_COMM_LOCKER_SETPROTECT_REQUEST, proxy.locker_setprotect, proxy);
    this.listen(LockerEventType.NET_COMM_LOCKER_CANCELPROTECT_REQUEST, proxy.locker_cancelprotect, proxy);
    this.listen(LockerEventType.NET_COMM_LOCKER_TEMPPROTECTOFF_REQUEST, proxy.locker_tempprotectoff, proxy);
    this.listen(LockerEventType.NET_COMM_LOCKER_SETPW_REQUEST, proxy.locker_setpw, proxy);
    this.listen(LockerEventType.NET_COMM_LOCKER_GETQUESTION_REQUEST, proxy.locker_getquestion, proxy);
  }
}
