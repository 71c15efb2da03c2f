import { TimerManager } from '../../core/TimerManager';
import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { BattleEventType } from '../../modules/battle/BattleEventType';
import { BattleWinType } from '../../modules/battle/BattleWinType';
import type { Button } from '../../platform/controls/Button';
import type { Label } from '../../platform/controls/Label';
import type { RoomKind } from './RoomKind';
import type { RoomMember } from './RoomMember';
import { RoomScene } from './RoomScene';

/** So long the drum is not beaten again. */
const ECHO = 3000;

/** A room that somebody has opened: he invites, begins the battle and closes it again; the others can leave. */
export abstract class TeamScene<D, M extends RoomMember> extends RoomScene<D, M> {
  declare lblNum: Label;
  declare btnInvite: Button;
  declare btnGenInfo: Button;
  declare btnDisband: Button;
  declare btnLeft: Button;

  protected abstract readonly room: RoomKind<M>;
  /** Puts the members in their places, and counts them. */
  protected abstract showMembers(members: readonly M[]): void;

  protected override initView(): void {
    super.initView();
    const { room } = this;
    this.btnStart.on('tap', this.startBattle, this);
    this.btnInvite.on('tap', () => ask(room.invite));
    this.btnDisband.on('tap', () => ask(room.disband));
    this.btnLeft.on('tap', () => ask(room.leave));
    this.btnGenInfo.on('tap', () => WndUtils.openByEvent(BattleEventType.OPEN_BATTLE, BattleWinType.Battle_GenWnd, { war: room.war }));
    for (const event of room.news) this.listen(event, this.roomInfoReplay);
  }

  /** Whoever leads the room now has all that a captain needs. */
  protected roomInfoReplay(): void {
    const { isOwner, members } = this.room.cache;
    this.btnStart.visible = this.btnInvite.included = this.btnDisband.included = isOwner;
    this.btnLeft.included = !isOwner;
    this.entranceMap.clear();
    this.showMembers([...members.values()]);
  }

  /** The drum calls to battle. */
  protected startBattle(): void {
    this.btnStart.enabled = false;
    TimerManager.instance.doOnce(ECHO, () => (this.btnStart.enabled = true), this);
    ask(this.room.begin);
  }
}
