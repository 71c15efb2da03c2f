import { BaseMediator } from '../../core/BaseMediator';
import { WndUtils } from '../../core/WndUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../../ui/alerts/Alert';
import { ShopUtils } from '../shop/ShopUtils';
import { UnionEventType } from './UnionEventType';
import { UnionProxy } from './UnionProxy';
import { UnionWinType as W } from './UnionWinType';

const OPEN_DOORS = { [W.Union_Wnd]: 'UnionWnd', [W.UnionRewardStand_Wnd]: 'UnionRewardStandWnd' };
/** For lords without an alliance. */
const SEEKERS_DOORS = { [W.UnionCreate_Wnd]: 'UnionCreateWnd', [W.UnionInfo_Wnd]: 'UnionInfoWnd', [W.UnionList_Wnd]: 'UnionListWnd' };
const MEMBERS_DOORS = {
  [W.UnionApplied_Wnd]: 'UnionAppliedWnd', [W.UnionDiplomacy_Wnd]: 'UnionDiplomacyWnd', [W.UnionEvent_Wnd]: 'UnionEventWnd', [W.UnionIntro_Wnd]: 'UnionIntroWnd',
  [W.UnionInvite_Wnd]: 'UnionInviteWnd', [W.UnionLeaderChange_Wnd]: 'UnionLeaderChangeWnd', [W.UnionManagement_Wnd]: 'UnionManagementWnd',
  [W.UnionMemberAuthority_Wnd]: 'UnionMemberAuthorityWnd', [W.UnionMemberList_Wnd]: 'UnionMemberListWnd', [W.UnionReport_Wnd]: 'UnionReportWnd',
  [W.UnionScience_Wnd]: 'UnionScienceWnd', [W.UnionMemberManagement_Wnd]: 'UnionMemberManagementWnd',
};

export class UnionMediator extends BaseMediator {
  constructor() {
    super();
    this.bind(UnionEventType.OPEN_UNION, { ...OPEN_DOORS, ...SEEKERS_DOORS, ...MEMBERS_DOORS });
  }

  protected override addEvents(): void {
    void UnionProxy.instance;
    this.check({ NET_COMM_UNIONCREATNEW: (_asked, go) => this.unioncreatnew(go) });
    this.listen(UnionEventType.REFRESH_UNION_VIEW, this.closeRooms);
  }

  /** The first alliance costs only gold, the second a moon box, the third two. */
  private unioncreatnew(go: () => void): void {
    const founded = UserInfoModel.nAllianceCreateNum;
    const found = (): void => {
      go();
      WndUtils.closeByEvent(UnionEventType.OPEN_UNION, W.UnionCreate_Wnd);
    };
    if (founded <= 0) return found();
    if (!ShopUtils.has(C.PROP_YGBH, founded, sentence('createAllianceTips2', founded + 1, founded), C.SHOP_JUNZHUBAOWU)) return;
    Alert.confirm(sentence('createAllianceTips', founded + 1, founded), found);
  }

  /** Who has left the alliance, or was put out of it, has no business in its rooms; who has found one need not look any further. */
  private closeRooms(): void {
    for (const name of Object.values(UserInfoModel.strUnionName ? SEEKERS_DOORS : MEMBERS_DOORS)) {
      const view = this.getView(name);
      if (view?.stage) view.close();
    }
  }
}
