import { NormalWnd } from '../../../core/NormalWnd';
import type { Handed, WinType } from '../../../core/UIParam';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { tell } from '../../../ui/alerts/hints';
import { MailEventType } from '../../mail/MailEventType';
import { MailWinType } from '../../mail/MailWinType';
import { MANAGEMENT, wayOut } from '../offices';
import { UnionDataCache } from '../UnionDataCache';
import { UnionEventType } from '../UnionEventType';
import { UnionWinType } from '../UnionWinType';
import type { UnionBanner } from './UnionBanner';

const open = <W extends WinType>(window: W, ...handed: Handed<W>): void => WndUtils.openByEvent(UnionEventType.OPEN_UNION, window, ...handed);
const confirm = (question: string, deed: () => void): void => Alert.confirm(sentence(question), deed);

/** What the officers do, each as far as his rank allows; and the way out. */
export class UnionManagementWnd extends NormalWnd {
  declare banner: UnionBanner;
  declare btnInvite: Button;
  declare btnApplied: Button;
  declare btnMamberManage: Button;
  declare btnIntro: Button;
  declare btnDiplomacy: Button;
  declare btnLetter: Button;
  declare btnLeaderChange: Button;
  declare btnResign: Button;
  declare btnExit: Button;

  protected override initView(): void {
    super.initView();
    this.btnInvite.on('tap', () => open(UnionWinType.UnionInvite_Wnd));
    this.btnApplied.on('tap', () => open(UnionWinType.UnionApplied_Wnd));
    this.btnMamberManage.on('tap', () => open(UnionWinType.UnionMemberManagement_Wnd));
    this.btnIntro.on('tap', this.introduce, this);
    this.btnDiplomacy.on('tap', () => open(UnionWinType.UnionDiplomacy_Wnd));
    this.btnLetter.on('tap', () => WndUtils.openByEvent(MailEventType.OPEN_MAIL, MailWinType.MailWrite_Wnd, { forUnion: true, tar: '' }));
    this.btnLeaderChange.on('tap', () => open(UnionWinType.UnionLeaderChange_Wnd));
    this.btnResign.on('tap', () => confirm('Union_Management_onResign', () => {
      ask('NET_COMM_UNIONRESIGN');
      this.close();
    }));
    this.btnExit.on('tap', () => confirm('Union_Management_onExit', () => this.quit()));
    this.listen(UnionEventType.REFRESH_MAIN_UNION_INFO, this.showRights);
    this.listen(UnionEventType.REFRESH_UNION_VIEW, this.showRights);
  }

  protected override updateWindow(): void {
    this.showRights();
    ask('NET_COMM_UNIONINFO');
  }

  private showRights(): void {
    const { strUnionName, nUnionLv } = UserInfoModel;
    const { currentUnionData } = UnionDataCache.instance;
    this.banner.show(strUnionName, currentUnionData?.nColor);
    for (const [button, lowest] of Object.entries(MANAGEMENT)) this[button as keyof typeof MANAGEMENT].enabled = nUnionLv <= lowest;
    this.btnIntro.enabled &&= !!currentUnionData;
  }

  private introduce(): void {
    open(UnionWinType.UnionIntro_Wnd, UnionDataCache.instance.profile!);
  }

  private quit(): void {
    const way = wayOut(UnionDataCache.instance.currentUnionMemberNum, UserInfoModel.nUnionLv);
    if (way === 'handOver') tell('quenlor_data_132_2');
    else if (way === 'disband') ask('NET_COMM_UNIONDISBAND');
    else ask('NET_COMM_UNIONEXIT');
    this.close();
    WndUtils.closeByEvent(UnionEventType.OPEN_UNION, UnionWinType.Union_Wnd);
  }
}
