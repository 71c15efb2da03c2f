import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';

/** A general's place for something that he can do. While it is empty it tells what belongs there. */
export abstract class TalentItem extends Component {
  declare _lblName: Label;
  declare _lblType: Label;
  protected kindId = 0;
  protected genState = 0;
  protected id = 0;

  addShow(id: number): void {
    const shown = this.shownOf(id);
    if (shown) this.fill(id, `prop_${shown.nPic}`, shown.strName);
  }

  removeShow(): void {
    this.fill(0, this.nothing, '');
  }

  /** What has that id: its picture and its name. */
  protected abstract shownOf(id: number): { nPic: number; strName: string } | undefined;
  /** The picture of an empty place. */
  protected abstract readonly nothing: string;
  protected abstract readonly image: PictureFrame;

  protected fill(id: number, picture: string, name: string): void {
    this.id = id;
    this.image.source = picture;
    this._lblName.text = name;
    this._lblType.visible = !id;
    this.element.classList.toggle('empty', !id);
  }

  protected get isAway(): boolean {
    return this.genState === ConstantGlobal.GEN_STATE_CAMPAIGN;
  }
}
