import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { TownNpcVo } from '../../town/TownNpcVo';

/** Who waits beside the drill ground, and what he calls out. */
export class LordsView extends Component {
  protected static override readonly css: string = 'd t c';
  declare img: Picture;
  declare lblName: Label;
  declare bubble: Label;

  constructor() {
    super();
    this.touchEnabled = true;
    this.touchChildren = false;
  }

  setData({ img, name }: Pick<TownNpcVo, 'img' | 'name'>, call = ''): void {
    this.visible = true;
    this.img.source = `${img}_jpg`;
    this.lblName.text = name;
    this.bubble.text = call;
    this.bubble.visible = !!call;
  }

  disPose(): void {
    this.visible = false;
    this.img.source = this.lblName.text = '';
  }
}
