import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';

/** The gem holes of a piece of gear side by side, each with the bonus of the stone in it. */
export class Inlay extends DisplayObject {
  protected static override readonly css: string = 'd inlay';
  protected readonly withBonus: boolean = true;

  /** A stone of 0 or -1 is an empty hole. A stone's last two digits are its bonus. */
  setHole(kind = 0, holes = 0, stones: readonly number[] = [], asStones = false): void {
    this.removeChildren();
    this.visible = holes > 0;
    for (let i = 0; i < holes; i++) {
      const stone = stones[i] || -1;
      const hole = this.addChild(new Picture());
      hole.source = stone === -1 ? 'inlay_hole' : `${asStones ? 'inlay_stone' : 'inlay_diamond'}${kind}`;
      if (this.withBonus && stone !== -1) this.addChild(new Label()).text = `+${Math.floor(stone % 100)}`;
    }
  }
}

/** The same in tips. */
export class InlayEffectTips extends Inlay {}

/** The stones alone, for the corner of a picture. */
export class InlayEffect extends Inlay {
  protected override readonly withBonus = false;
}
