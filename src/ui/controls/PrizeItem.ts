import type { Label } from '../../platform/controls/Label';
import { ItemRenderer } from '../../platform/controls/List';
import type { Good } from './goods';
import type { PictureFrame } from './PictureFrame';

/** A prize, with its name below. */
export class PrizeItem extends ItemRenderer<Good> {
  declare frame: PictureFrame;
  declare lblName: Label;

  protected override dataChanged(): void {
    const { name } = this.data;
    this.frame.good = this.data;
    this.lblName.text = name;
  }
}
