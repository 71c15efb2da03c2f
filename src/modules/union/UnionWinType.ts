import type { WinType } from '../../core/UIParam';
import type { UnionIntroWnd } from './views/UnionIntroWnd';
import type { UnionMemberAuthorityWnd } from './views/UnionMemberAuthorityWnd';

export class UnionWinType {
  static readonly Union_Wnd = 1;
  static readonly UnionApplied_Wnd = 2;
  static readonly UnionCreate_Wnd = 3;
  static readonly UnionDiplomacy_Wnd = 4;
  static readonly UnionEvent_Wnd = 5;
  static readonly UnionInfo_Wnd = 6;
  static readonly UnionIntro_Wnd: WinType<UnionIntroWnd> = 7;
  static readonly UnionInvite_Wnd = 8;
  static readonly UnionLeaderChange_Wnd = 9;
  static readonly UnionList_Wnd = 10;
  static readonly UnionManagement_Wnd = 11;
  static readonly UnionMemberAuthority_Wnd: WinType<UnionMemberAuthorityWnd> = 12;
  static readonly UnionMemberList_Wnd = 13;
  static readonly UnionReport_Wnd = 14;
  static readonly UnionRewardStand_Wnd = 15;
  static readonly UnionScience_Wnd = 16;
  static readonly UnionMemberManagement_Wnd = 18;
}
