export class UserInfoWinType {
  static readonly UserInfo_Wnd = 1;
  static readonly ChangeHead_Wnd = 2;
  static readonly Rename_Wnd = 3;
  static readonly CityInfo_Wnd = 5;
  static readonly CityGeneral_Wnd = 6;
  static readonly CityDonation_Wnd = 7;
  static readonly UserSetting_Wnd = 8;
  static readonly Welfare_Wnd = 9;
}
