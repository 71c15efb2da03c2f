import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { sentence } from '../../../rules/LangPack2';
import type { MemberCard } from '../../../ui/room/MemberCard';
import { muster } from '../../worldmap/muster';
import { UnionWarDataCache } from '../UnionWarDataCache';
import { UnionWarEventType } from '../UnionWarEventType';
import { UnionWarUtils } from '../UnionWarUtils';

/** Who waits on a stage, what he says, and what it brings to beat him. */
export class UnionWarNpcInfoWnd extends NormalWnd<{ nLevel: number }> {
  declare card: MemberCard;
  declare labName: Label;
  declare lblSpeak: Label;
  declare lblIntro: Label;
  declare lblAdd: Label;
  declare btnSure: Button;

  protected override initView(): void {
    super.initView();
    this.btnSure.on('tap', () => this.onJoinUnionWar());
    this.listen(UnionWarEventType.MSG_CLOSE_ROOM, () => this.close());
  }

  protected override updateWindow({ nLevel }: { nLevel: number }): void {
    const [rule, general] = [UnionWarUtils.ruleOf(nLevel), UnionWarUtils.generalOf(nLevel)];
    if (!rule || !general) return;
    this.card.show({ strName: general.strName, nImage: general.nID });
    this.labName.text = general.strName;
    this.lblSpeak.text = rule.strSpeak;
    this.lblIntro.text = rule.strIntro;
    this.lblAdd.text = sentence('npcTips_1', rule.strAdd);
  }

  /** Those whom the player picks go to the room of the stage. */
  private onJoinUnionWar(): void {
    const { nLevel } = this.data;
    UnionWarDataCache.instance.currLevel = nLevel;
    muster('NET_COMM_PVE_JOINROOM', { nLevel });
    this.close();
  }
}
