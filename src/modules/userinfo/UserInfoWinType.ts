import type { WinType } from '../../core/UIParam';
import type { RenameWnd } from '../prop/views/RenameWnd';
import type { CityDonationWnd } from './views/CityDonationWnd';
import type { CityGeneralWnd } from './views/CityGeneralWnd';

export class UserInfoWinType {
  static readonly UserInfo_Wnd = 1;
  static readonly ChangeHead_Wnd = 2;
  static readonly Rename_Wnd: WinType<RenameWnd> = 3;
  static readonly CityInfo_Wnd = 5;
  static readonly CityGeneral_Wnd: WinType<CityGeneralWnd> = 6;
  static readonly CityDonation_Wnd: WinType<CityDonationWnd> = 7;
  static readonly UserSetting_Wnd = 8;
  static readonly Welfare_Wnd = 9;
}
