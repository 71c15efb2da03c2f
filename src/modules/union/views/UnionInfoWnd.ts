import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import { hint, tell } from '../../../ui/alerts/hints';
import { UnionDataCache } from '../UnionDataCache';
import { UnionEventType } from '../UnionEventType';
import type { UnionBanner } from './UnionBanner';

/** An alliance of others. */
export class UnionInfoWnd extends NormalWnd {
  declare banner: UnionBanner;
  declare lblLeader: Label;
  declare lblCreater: Label;
  declare lblMember: Label;
  declare lblRanking: Label;
  declare lblMark: Label;
  declare lblIntro: Label;
  declare btnJoin: Button;
  declare btnClose: Button;

  protected override initView(): void {
    super.initView();
    this.btnJoin.on('tap', this.join, this);
    this.btnClose.on('tap', () => this.close());
    this.listen(UnionEventType.REFRESH_UNION_DETAIL, this.showDetail);
    this.listen(UnionEventType.REFRESH_UNION_VIEW, this.offer);
  }

  protected override updateWindow(): void {
    this.offer();
  }

  /** Who belongs to an alliance is offered no other. */
  private offer(): void {
    this.btnJoin.included = !UserInfoModel.strUnionName;
  }

  private showDetail(detail: Reply<'NET_COMM_UNIONLISTDETAIL'>): void {
    const { selectUnionId, selectUnionName, selectIsApplyPass } = UnionDataCache.instance;
    // It has been disbanded since the list came.
    if (detail.nAllianceId <= 0) {
      hint('quenlor_data_128_3');
      return this.close();
    }
    if (detail.nAllianceId !== selectUnionId) return;
    this._title!.text = selectUnionName;
    this.banner.show(selectUnionName);
    this.lblLeader.text = detail.strLeader;
    this.lblCreater.text = detail.strCreater;
    this.lblMember.text = `${detail.nMemberNum}/${detail.nMemberMax}`;
    this.lblRanking.text = detail.nRank;
    this.lblMark.text = Math.floor(detail.nMark);
    this.lblIntro.text = detail.strIntro;
    this.btnJoin.label = sentence(selectIsApplyPass ? 'Union_Main_btnCtrl3' : 'Union_Main_btnCtrl2');
  }

  private join(): void {
    if (UserInfoModel.strUnionName) return tell('Union_List_onJoinApply');
    ask('NET_COMM_UNIONRANKINGJOINAPPLY', { id: UnionDataCache.instance.selectUnionId });
  }
}
