import { AnimateManager } from '../../models/AnimateManager';
import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';

/** Somebody cooks: three puffs that rise and thin, one after the other. */
export class Smoke extends DisplayObject {
  protected static override readonly css: string = 'd smoke';

  constructor() {
    super();
    if (!AnimateManager._canAnimate) return;
    for (let i = 0; i < 3; i++) this.addChild(new Picture()).source = 'life_smoke';
  }
}
