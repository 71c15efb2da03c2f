import { WndUtils } from '../../../core/WndUtils';
import { MemberSlot } from '../../../ui/room/MemberSlot';
import { PvpDataCache } from '../PvpDataCache';
import { PvpEventType } from '../PvpEventType';
import type { PvpRoomVo } from '../PvpRoomVo';
import { PvpWinType } from '../PvpWinType';

export class PvpEntrancer extends MemberSlot<PvpRoomVo> {
  protected override get captain(): string {
    return PvpDataCache.instance.strCaptain;
  }

  protected override openInfo(member: PvpRoomVo): void {
    WndUtils.openByEvent(PvpEventType.OPEN_PVP, PvpWinType.Pvp_EntrancerInfoWnd, member);
  }
}
