import { WndUtils } from '../../../core/WndUtils';
import { MemberSlot } from '../../../ui/room/MemberSlot';
import type { ForceRoomVo } from '../ForceRoomVo';
import { ZhengbaDataCache } from '../ZhengbaDataCache';
import { ZhengbaEventType } from '../ZhengbaEventType';
import { ZhengbaWinType } from '../ZhengbaWinType';

export class ZhengbaEntrancer extends MemberSlot<ForceRoomVo> {
  protected override get captain(): string {
    return ZhengbaDataCache.instance.strCaptain;
  }

  protected override openInfo(member: ForceRoomVo): void {
    WndUtils.openByEvent(ZhengbaEventType.OPEN_ZHENGBA, ZhengbaWinType.Zhengba_EntrancerInfoWnd, member);
  }
}
