import { AnimateManager } from '../../../models/AnimateManager';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';

const PASSERS = 7;

/** People who go up and down the street between the player and the shops. */
export class Crowd extends DisplayObject {
  protected static override readonly css: string = 'd crowd';

  constructor() {
    super();
    if (!AnimateManager._canAnimate) return;
    for (let i = 0; i < PASSERS; i++) {
      const passer = this.addChild(new DisplayObject());
      passer.look = i % 2 ? 'passer returning' : 'passer';
      passer.element.style.animationDelay = `${(-i * 37) % 60}s`;
      passer.addChild(new Picture()).source = `town_passer${i}`;
    }
  }
}
