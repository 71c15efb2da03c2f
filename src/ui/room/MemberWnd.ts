import { GEvent } from '../../core/GEvent';
import { NormalWnd } from '../../core/NormalWnd';
import { ask } from '../../models/ask';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Button } from '../../platform/controls/Button';
import { sentence } from '../../rules/LangPack2';
import type { Fact } from '../controls/Fact';
import type { MemberCard } from './MemberCard';
import type { RoomKind } from './RoomKind';
import type { RoomMember } from './RoomMember';

/** Who somebody in a room is, and what he has brought. Whoever leads the room can put him out. */
export abstract class MemberWnd<M extends RoomMember = RoomMember> extends NormalWnd<M> {
  declare card: MemberCard;
  declare txtName: Fact;
  declare txtUnion: Fact;
  declare txtMark: Fact;
  declare txtGen: Fact;
  declare txtArmy: Fact;
  declare btnPre: Button;
  declare btnNext: Button;
  declare btnKick: Button;

  protected abstract readonly room: RoomKind<M>;

  protected override initView(): void {
    super.initView();
    this.btnKick.on('tap', () => ask(this.room.kick, { name: this.data.strName }));
    for (const event of this.room.news) this.listen(event, this.closeBehind);
    this.listen(GEvent.MSG_NOTIFY_CURRENT_SCENE_CHANGE, () => this.close());
  }

  protected override updateWindow(member: M): void {
    const { strName, strUnion, nMark, nGenNum, nArmNum } = member;
    this.card.show(member);
    this._title!.text = this.txtName.text = strName;
    this.txtUnion.text = strUnion;
    this.txtMark.text = sentence('Dlg_Map_3') + nMark;
    this.txtGen.text = `${sentence('battle15')}：${nGenNum}`;
    this.txtArmy.text = `${sentence('battle16')}：${nArmNum}`;
    this.btnKick.visible = this.room.cache.isOwner && strName !== UserInfoModel.strNickName;
    this.btnPre.visible = this.btnNext.visible = false;
    this.element.classList.toggle('alone', !this.btnKick.visible);
  }

  /** Nothing more is to be known of somebody who has gone. */
  private closeBehind(): void {
    if (!this.room.cache.members.has(this.data.strName)) this.close();
  }
}
