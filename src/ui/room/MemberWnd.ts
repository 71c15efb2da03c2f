import { NormalWnd } from '../../core/NormalWnd';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Button } from '../../platform/controls/Button';
import { sentence } from '../../rules/LangPack2';
import type { Fact } from '../controls/Fact';
import type { MemberCard } from './MemberCard';
import './MemberCard';
import type { Standing } from './MemberSlot';

export interface Member extends Standing {
  strUnion: string;
  nMark: number;
  nGenNum: number;
  nArmNum: number;
}

/** Who somebody in a room is, and what he has brought. Whoever leads the room can put him out. */
export abstract class MemberWnd<M extends Member = Member> extends NormalWnd<M> {
  declare card: MemberCard;
  declare txtName: Fact;
  declare txtUnion: Fact;
  declare txtMark: Fact;
  declare txtGen: Fact;
  declare txtArmy: Fact;
  declare btnPre: Button;
  declare btnNext: Button;
  declare btnKick: Button;

  /** The player leads the room. */
  protected abstract get isOwner(): boolean;

  protected override updateWindow(member: M): void {
    const { strName, strUnion, nMark, nGenNum, nArmNum } = member;
    this.card.show(member);
    this._title!.text = this.txtName.text = strName;
    this.txtUnion.text = strUnion;
    this.txtMark.text = sentence('Dlg_Map_3') + nMark;
    this.txtGen.text = `${sentence('battle15')}：${nGenNum}`;
    this.txtArmy.text = `${sentence('battle16')}：${nArmNum}`;
    this.btnKick.visible = this.isOwner && strName !== UserInfoModel.strNickName;
    this.btnPre.visible = this.btnNext.visible = false;
    this.element.classList.toggle('alone', !this.btnKick.visible);
  }
}
