import { ask } from '../../../models/ask';
import { MemberWnd } from '../../../ui/room/MemberWnd';
import type { BattleRoomVo } from '../BattleRoomVo';
import { levelRoom } from '../levelRoom';

/** The captain can also let a member fight earlier or later. */
export class EntranceInfoWnd extends MemberWnd<BattleRoomVo> {
  protected readonly room = levelRoom;

  protected override initView(): void {
    super.initView();
    this.btnPre.on('tap', () => this.move(1));
    this.btnNext.on('tap', () => this.move(-1));
  }

  protected override updateWindow(member: BattleRoomVo): void {
    super.updateWindow(member);
    const { isOwner, members } = this.room.cache;
    const at = [...members.keys()].indexOf(member.strName);
    this.btnPre.visible = isOwner && at > 1;
    this.btnNext.visible = isOwner && at > 0 && at < members.size - 1;
  }

  private move(direction: number): void {
    ask('NET_COMM_BATTLEROOMSORT', { name: this.data.strName, direction });
    this.close();
  }
}
