import { WndUtils } from '../../../core/WndUtils';
import { MemberSlot } from '../../../ui/room/MemberSlot';
import { BattleDataCache } from '../BattleDataCache';
import { BattleEventType } from '../BattleEventType';
import type { BattleRoomVo } from '../BattleRoomVo';
import { BattleWinType } from '../BattleWinType';

export class Entrancer extends MemberSlot<BattleRoomVo> {
  protected override get captain(): string {
    return BattleDataCache.instance.strCaptain;
  }

  protected override openInfo(member: BattleRoomVo): void {
    WndUtils.openByEvent(BattleEventType.OPEN_BATTLE, BattleWinType.Battle_EntranceInfoWnd, member);
  }
}
