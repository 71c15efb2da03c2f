import { UserInfoModel } from '../../models/UserInfoModel';
import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { AnchorPointPosType } from '../effects/AnchorPointPosType';
import { BitmapMovie } from '../effects/BitmapMovie';

/** Whoever can stand in a room. */
export interface Standing {
  strName: string;
  /** The type of the general who stands for him. */
  nImage: number;
}

export const figureOf = ({ nImage }: Pick<Standing, 'nImage'>): string => {
  const rule = Ini_Rules.ruleGeneralDict[nImage];
  return rule ? `general_whole_${rule.nGenPic}` : '';
};

/** A place in a room. A furled banner waits there until somebody comes and stands under it. */
export abstract class MemberSlot<M extends Standing = Standing> extends Component {
  declare _lblGeneral: Label;
  declare lblCaptain: Label;
  declare _imgGeneral: Picture;
  vo?: M;
  private supply?: BitmapMovie;

  protected abstract readonly room: { readonly cache: { readonly strCaptain: string }; showMember(member: M): void };

  protected override childrenCreated(): void {
    for (const part of [this._imgGeneral, this._lblGeneral]) {
      part.touchEnabled = true;
      part.on('tap', () => this.vo && this.room.showMember(this.vo));
    }
  }

  refreshVo(member: M): void {
    this.vo = member;
    this.element.style.setProperty('--scale', String(this.scaleX));
    this._lblGeneral.text = member.strName;
    this._imgGeneral.source = figureOf(member);
    this.lblCaptain.visible = member.strName === this.room.cache.strCaptain;
    this.mark(true, member.strName === UserInfoModel.strNickName);
  }

  clear(): void {
    this.vo = undefined;
    this._lblGeneral.text = this._imgGeneral.source = '';
    this.mark(false, false);
  }

  private mark(joined: boolean, own: boolean): void {
    this.element.classList.toggle('joined', joined);
    this.element.classList.toggle('own', own);
  }

  /** New soldiers have come to him. */
  showSupplyEffect(): void {
    if (!this.supply) {
      this.supply = new BitmapMovie('fight_huifu', 8, AnchorPointPosType.CENTER);
      Object.assign(this.supply, { y: -110, scaleX: 1.5, scaleY: 1.5 });
    }
    this.addChild(this.supply);
    this.supply.setLoopCount(3, () => this.supply!.removeFromParent());
    this.supply.gotoAndPlay(1);
  }
}
