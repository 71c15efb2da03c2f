import { BaseMediator } from '../../core/BaseMediator';
import { UserInfoEventType } from './UserInfoEventType';
import { UserInfoWinType } from './UserInfoWinType';

export class UserInfoMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(UserInfoEventType.OPEN_USERINFO, {
      [UserInfoWinType.UserInfo_Wnd]: 'UserInfoWnd',
      [UserInfoWinType.ChangeHead_Wnd]: 'ChangeHeadView',
      [UserInfoWinType.Rename_Wnd]: 'RenameWnd',
      [UserInfoWinType.CityInfo_Wnd]: 'CityInfoWnd',
      [UserInfoWinType.CityGeneral_Wnd]: 'CityGeneralWnd',
      [UserInfoWinType.CityDonation_Wnd]: 'CityDonationWnd',
      [UserInfoWinType.UserSetting_Wnd]: 'UserSettingWnd',
      [UserInfoWinType.Welfare_Wnd]: 'WelfareWnd',
    });
  }
}
