import { BaseMediator } from '../../core/BaseMediator';
import { LockerEventType } from './LockerEventType';
import { LockerWinType } from './LockerWinType';

export class LockerMediator extends BaseMediator {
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
