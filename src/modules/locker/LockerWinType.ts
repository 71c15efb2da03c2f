export class LockerWinType {
  static readonly LockerCheckPassword_Wnd = 1;
  static readonly LockerLoginPassword_Wnd = 2;
  static readonly LockerSetPassword_Wnd = 3;
  static readonly LockerResetPassword_Wnd = 4;
  static readonly LockerSetting_Wnd = 5;
}
