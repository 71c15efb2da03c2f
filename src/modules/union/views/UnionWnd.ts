import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { TextRow } from '../../../ui/controls/TextRow';
import { OperatorEventType } from '../../operator/OperatorEventType';
import { UnionWarEventType } from '../../unionwar/UnionWarEventType';
import { UnionWarWinType } from '../../unionwar/UnionWarWinType';
import { UnionEventType } from '../UnionEventType';
import { UnionWinType } from '../UnionWinType';
import type { UnionBanner } from './UnionBanner';

type Invitation = Reply<'NET_COMM_UNIONINVITERECEIVED'>['arr'][number];
type Application = Reply<'NET_COMM_UNIONAPPLYINFO'>['arr'][number];

/** The general who explains, and until which login he does. */
const [SPEAKER, NEWCOMER] = [13, 3];

/** The alliance of the player, or the ways into one. */
export class UnionWnd extends NormalWnd {
  declare createView: Group;
  declare mainView: Group;
  declare fire: Group;
  declare banner: UnionBanner;
  declare _listReceived: List<Invitation>;
  declare _listApply: List<Application>;
  declare lblLeader: Label;
  declare lblCreater: Label;
  declare lblMember: Label;
  declare lblOnline: Label;
  declare lblRanking: Label;
  declare lblMark: Label;
  declare lblIntro: Label;
  declare lblNotice: Label;
  declare btnUnionCreate: Button;
  declare btnApplyJoin: Button;
  declare btnMember: Button;
  declare btnReport: Button;
  declare btnEvent: Button;
  declare btnManage: Button;
  declare btnScience: Button;
  declare btnAward: Button;
  declare btnWar: Button;
  private introduced = false;

  protected override initView(): void {
    super.initView();
    const doors: [Button, number][] = [
      [this.btnUnionCreate, UnionWinType.UnionCreate_Wnd], [this.btnApplyJoin, UnionWinType.UnionList_Wnd], [this.btnMember, UnionWinType.UnionMemberList_Wnd],
      [this.btnReport, UnionWinType.UnionReport_Wnd], [this.btnEvent, UnionWinType.UnionEvent_Wnd], [this.btnManage, UnionWinType.UnionManagement_Wnd],
      [this.btnScience, UnionWinType.UnionScience_Wnd], [this.btnAward, UnionWinType.UnionRewardStand_Wnd],
    ];
    for (const [button, window] of doors) button.on('tap', () => WndUtils.openByEvent(UnionEventType.OPEN_UNION, window));
    this.btnWar.on('tap', () => {
      WndUtils.openByEvent(UnionWarEventType.OPEN_UNIONWAR, UnionWarWinType.UnionWarMap_Scene);
      this.onCloseBtnClickHandle();
    });
    this.listen(UnionEventType.REFRESH_UNION_VIEW, this.switchView);
    this.listen(UnionEventType.REFRESH_MAIN_UNION_INFO, this.showInfo);
    this.listen(UnionEventType.REFRESH_MAIN_UNION_RECEIVED, ({ arr }) => (this._listReceived.dataProvider = arr));
    this.listen(UnionEventType.REFRESH_MAIN_UNION_APPLY, ({ arr }) => (this._listApply.dataProvider = arr));
  }

  protected override updateWindow(): void {
    this.switchView();
    if (this.introduced || UserInfoModel.nLogCount >= NEWCOMER) return;
    this.introduced = true;
    CongratulationIntroWnd.show(SPEAKER, sentence('Dlg_Union_addIntro_1'));
  }

  private switchView(): void {
    const name = UserInfoModel.strUnionName;
    this._title!.text = name || sentence('Module_Union');
    this.mainView.visible = this.fire.visible = this.banner.visible = !!name;
    this.createView.visible = !name;
    if (name) {
      ask('NET_COMM_UNIONINFO');
      ask('NET_COMM_UNIONDIPLOMACY', { type: 0 });
    } else {
      ask('NET_COMM_UNIONINVITERECEIVED');
      ask('NET_COMM_UNIONAPPLYINFO');
    }
  }

  private showInfo(info: Reply<'NET_COMM_UNIONINFO'>): void {
    this._title!.text = UserInfoModel.strUnionName;
    this.banner.show(UserInfoModel.strUnionName, info.nColor);
    this.lblLeader.text = info.strLeader;
    this.lblCreater.text = info.strCreater;
    this.lblMember.text = `${info.nMemberNum}/${info.nMemberMax}`;
    this.lblOnline.text = info.nOnlineNum;
    this.lblRanking.text = info.nRank;
    this.lblMark.text = Math.floor(info.nMark);
    this.lblIntro.text = info.strIntro;
    this.lblNotice.text = info.strNotice;
  }

  protected override onCloseBtnClickHandle(): void {
    super.onCloseBtnClickHandle();
    announce(OperatorEventType.CLOSE_WINDOW_EVENT);
  }
}

export class UnionMainReceivedItem extends TextRow<Invitation> {
  declare btnReceived: Button;
  protected readonly texts = { colName: 'strName', colRank: 'nRank', colMemberNum: 'nMemberNum', colMark: ({ nMark }: Invitation) => Math.floor(nMark) } as const;

  protected override childrenCreated(): void {
    this.btnReceived.on('tap', () => ask('NET_COMM_UNIONINVITEACCEPT', { id: this.data.nInviteId }));
  }
}

export class UnionMainApplyItem extends TextRow<Application> {
  declare btnApply: Button;
  protected readonly texts = { colName: 'strName' } as const;

  protected override childrenCreated(): void {
    this.btnApply.on('tap', () => ask('NET_COMM_UNIONAPPLYCANCEL', { id: this.data.nApplyId }));
  }
}
