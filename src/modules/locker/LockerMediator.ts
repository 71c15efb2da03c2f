import { BaseMediator } from '../../core/BaseMediator';
import { LockerEventType } from './LockerEventType';
import { LockerWinType } from './LockerWinType';

export class LockerMediator extends BaseMediator {
  private static _instance?: LockerMediator;
  static get instance(): LockerMediator {
    return (this._instance ??= new LockerMediator());
  }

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
}
