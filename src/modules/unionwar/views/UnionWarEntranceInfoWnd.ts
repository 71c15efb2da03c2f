import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import type { Fact } from '../../../ui/controls/Fact';
import type { MemberCard } from '../../../ui/room/MemberCard';
import { UnionWarDataCache } from '../UnionWarDataCache';
import { UnionWarEventType as E } from '../UnionWarEventType';
import type { UnionWarFieldVo } from '../UnionWarFieldVo';
import { UnionWarUtils } from '../UnionWarUtils';
import { UnionWarWinType } from '../UnionWarWinType';

/** A member of the room. The captain can put him out; who looks at himself can send another general to stand for him. */
export class UnionWarEntranceInfoWnd extends NormalWnd<UnionWarFieldVo> {
  declare card: MemberCard;
  declare txtName: Label;
  declare txtArmy: Fact;
  declare txtTopLv: Fact;
  declare btnKick: Button;
  declare bteHeadChoose: Button;

  protected override initView(): void {
    super.initView();
    this.btnKick.on('tap', () => this.kick());
    this.bteHeadChoose.on('tap', () => {
      const { genArr } = UnionWarDataCache.instance;
      WndUtils.openByEvent(E.OPEN_UNIONWAR, UnionWarWinType.HeadChoose_Wnd, { war: ConstantGlobal.INSPIRE_UNIONBATTLE, genArr });
      this.close();
    });
    for (const event of [E.NET_COMM_PVE_KICKOFF_REPLAY, E.MSG_CLOSE_ROOM]) this.listen(event, () => this.close());
  }

  protected override updateWindow(member: UnionWarFieldVo): void {
    const { strName, nArms, nTopLv } = member;
    const isOwn = strName === UserInfoModel.strNickName;
    this.card.show(member);
    this.txtName.text = strName;
    this.txtArmy.text = `${sentence('battle16')}：${nArms}`;
    this.txtTopLv.text = `${sentence('unionWarRoom_29')}：${UnionWarUtils.titleOf(nTopLv)}`;
    this.btnKick.included = UnionWarDataCache.instance.isOwner && !isOwn;
    this.bteHeadChoose.included = isOwn;
  }

  private kick(): void {
    const { strName } = this.data;
    Alert.confirm(sentence('unionWarRoom_17'), () => ask('NET_COMM_PVE_KICKOFF', { strName }), { yesLabel: sentence('unionWarRoom_16'), noLabel: sentence('HandleWindow3') });
  }
}
