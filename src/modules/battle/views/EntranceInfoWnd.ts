import { ask } from '../../../models/ask';
import { MemberWnd } from '../../../ui/room/MemberWnd';
import { BattleDataCache } from '../BattleDataCache';
import { BattleEventType as E } from '../BattleEventType';
import type { BattleRoomVo } from '../BattleRoomVo';

/** A member of the room. The captain can put him out, or let him fight earlier or later. */
export class EntranceInfoWnd extends MemberWnd<BattleRoomVo> {
  protected override get isOwner(): boolean {
    return BattleDataCache.instance.isOwner;
  }

  protected override initView(): void {
    super.initView();
    this.btnKick.on('tap', () => ask('NET_COMM_BATTLEROOMKICKOFF', { name: this.data.strName }));
    this.btnPre.on('tap', () => this.move(1));
    this.btnNext.on('tap', () => this.move(-1));
    this.listen(E.NET_COMM_BATTLEROOMKICKOFF_REPLAY, () => this.close());
  }

  protected override updateWindow(member: BattleRoomVo): void {
    super.updateWindow(member);
    const { battleRoomArr } = BattleDataCache.instance;
    const at = battleRoomArr.findIndex(({ strName }) => strName === member.strName);
    this.btnPre.visible = this.isOwner && at > 1;
    this.btnNext.visible = this.isOwner && at > 0 && at < battleRoomArr.length - 1;
  }

  private move(direction: number): void {
    ask('NET_COMM_BATTLEROOMSORT', { name: this.data.strName, direction });
    this.close();
  }
}
