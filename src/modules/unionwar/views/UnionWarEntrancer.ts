import { WndUtils } from '../../../core/WndUtils';
import { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { itemGood, largePicture } from '../../../ui/controls/goods';
import { MemberSlot } from '../../../ui/room/MemberSlot';
import { haloOf } from '../../../ui/utils/haloOf';
import { UnionWarDataCache } from '../UnionWarDataCache';
import { UnionWarEventType } from '../UnionWarEventType';
import type { UnionWarFieldVo } from '../UnionWarFieldVo';
import { UnionWarWinType } from '../UnionWarWinType';

/** A member before the battle. Whoever has a rope ready for it shows it. */
export class UnionWarEntrancer extends MemberSlot<UnionWarFieldVo> {
  readonly imgCatchGod = new Picture();
  readonly imgBg = new Picture();

  protected readonly room = {
    cache: UnionWarDataCache.instance,
    showMember: (member: UnionWarFieldVo) => WndUtils.openByEvent(UnionWarEventType.OPEN_UNIONWAR, UnionWarWinType.UnionWarEntranceInfo_Wnd, member),
  };

  protected override childrenCreated(): void {
    super.childrenCreated();
    this.lblCaptain.text = sentence('unionWarRoom_12');
    this.lblCaptain.look = 'chief general';
    this.imgCatchGod.look = 'rope';
    this.imgCatchGod.source = largePicture(itemGood(ConstantGlobal.PROP_KUNXIANSHENG).picture);
    this.addChild(this.imgCatchGod);
    this.imgBg.look = 'halo';
    this.addChildAt(this.imgBg, 0);
  }

  override refreshVo(member: UnionWarFieldVo): void {
    super.refreshVo(member);
    this.imgCatchGod.visible = member.bCatcher === 1;
    this.imgBg.source = haloOf(member.nImage);
  }

  override clear(): void {
    super.clear();
    this.imgCatchGod.visible = false;
    this.imgBg.source = '';
  }
}
