import { BaseMediator } from '../../core/BaseMediator';
import { UserInfoEventType } from './UserInfoEventType';
import { UserInfoProxy } from './UserInfoProxy';
import { UserInfoWinType } from './UserInfoWinType';

export class UserInfoMediator extends BaseMediator {
  private static _instance?: UserInfoMediator;
  static get instance(): UserInfoMediator {
    return (this._instance ??= new UserInfoMediator());
  }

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

  protected override addEvents(): void {
    const proxy = UserInfoProxy.instance;
    this.listen(UserInfoEventType.NET_COMM_BASEINFO_REQUEST, proxy.baseinfo, proxy);
    this.listen(UserInfoEventType.NET_COMM_MONEYINFO_REQUEST, proxy.moneyinfo, proxy);
    this.listen(UserInfoEventType.NET_COMM_CITYRENAME_REQUEST, proxy.cityrename, proxy);
    this.listen(UserInfoEventType.NET_COMM_CITYDESTROY_REQUEST, proxy.citydestroy, proxy);
    this.listen(UserInfoEventType.NET_COMM_CITYMOVE_REQUEST, proxy.citymove, proxy);
    this.listen(UserInfoEventType.NET_COMM_LASTMARK_REQUEST, proxy.lastmark, proxy);
    this.listen(UserInfoEventType.NET_COMM_CHANGEUSERHEAD_REQUEST, proxy.changeuserhead, proxy);
    this.listen(UserInfoEventType.NET_COMM_PLAYERRENAME_REQUEST, proxy.playerrename, proxy);
    this.listen(UserInfoEventType.NET_COMM_RESADDINFO_REQUEST, proxy.resaddinfo, proxy);
    this.listen(UserInfoEventType.NET_COMM_PROPUSE_SETMAINCITY_REQUEST, proxy.propuse_setmaincity, proxy);
    this.listen(UserInfoEventType.NET_COMM_NPCFLAG_REQUEST, proxy.npcFlag, proxy);
    this.listen(UserInfoEventType.NET_COMM_TOTALINFO_REQUEST, proxy.totalinfo, proxy);
    this.listen(UserInfoEventType.NET_COMM_CONTRIBUTE_REQUEST, proxy.contribute, proxy);
    this.listen(UserInfoEventType.NET_COMM_USER_CONFIG_REQUEST, proxy.user_config, proxy);
    this.listen(UserInfoEventType.NET_COMM_USERINSPIRE_REQUEST, proxy.userinspire, proxy);
    this.listen(UserInfoEventType.NET_COMM_WELFARE_NEWERCARD_REQUEST, proxy.welfare_newercard, proxy);
    this.listen(UserInfoEventType.NET_COMM_WELFARE_COMMEND_REQUEST, proxy.welfare_commend, proxy);
    this.listen(UserInfoEventType.NET_COMM_WELFARE_TIECOMMEND_REQUEST, proxy.welfare_tiecommend, proxy);
    this.listen(UserInfoEventType.NET_COMM_LEFTCOMMENDCODE_REQUEST, proxy.leftcommendcode, proxy);
    this.listen(UserInfoEventType.NET_COMM_REDNAME_NOTICE_REQUEST, proxy.redname_notice, proxy);
    this.listen(UserInfoEventType.NET_COMM_REDNAME_STATUS_REQUEST, proxy.redname_status, proxy);
  }
}
