import type { WinType } from '../../core/UIParam';
import type { LockerCheckPasswordWnd } from './views/LockerCheckPasswordWnd';
import type { LockerSettingWnd } from './views/LockerSettingWnd';

export class LockerWinType {
  static readonly LockerCheckPassword_Wnd: WinType<LockerCheckPasswordWnd> = 1;
  static readonly LockerLoginPassword_Wnd = 2;
  static readonly LockerSetPassword_Wnd = 3;
  static readonly LockerResetPassword_Wnd = 4;
  static readonly LockerSetting_Wnd: WinType<LockerSettingWnd> = 5;
}
