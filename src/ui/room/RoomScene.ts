import { Scene } from '../../core/Scene';
import { WndOpenUtils } from '../../core/WndOpenUtils';
import { WndUtils } from '../../core/WndUtils';
import { ChatEventType } from '../../modules/chat/ChatEventType';
import { ChatWinType } from '../../modules/chat/ChatWinType';
import type { Button } from '../../platform/controls/Button';
import { hint } from '../alerts/hints';
import type { MemberSlot, Standing } from './MemberSlot';

/** A room in which lords gather before a battle. */
export abstract class RoomScene<D, M extends Standing = Standing> extends Scene<D> {
  declare btnChat: Button;
  declare btnStart: Button;
  /** Where each of them stands, by name. */
  readonly entranceMap = new Map<string, MemberSlot<M>>();

  protected override initView(): void {
    this.btnChat.on('tap', () => WndUtils.openByEvent(ChatEventType.OPEN_CHAT, ChatWinType.Chat_Wnd));
  }

  /** With the line the place is lost. */
  protected override comeBack(): void {
    hint('line_lost');
    WndOpenUtils.showLastScene();
  }

  /** A row of places, from the first. */
  protected row(name: string, places: number): MemberSlot<M>[] {
    return Array.from({ length: places }, (_, i) => this.partNamed<MemberSlot<M>>(`${name}${i + 1}`));
  }

  /** Puts everybody in his place. Behind the last place that may be taken nothing stands. */
  protected fill(slots: readonly MemberSlot<M>[], members: readonly M[], limit = slots.length): void {
    slots.forEach((slot, i) => {
      const member = members[i] as M | undefined;
      slot.visible = i < Math.max(limit, members.length);
      if (!member) return slot.clear();
      slot.refreshVo(member);
      this.entranceMap.set(member.strName, slot);
    });
  }
}
