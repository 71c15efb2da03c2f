import { Label } from '../../platform/controls/Label';
import { Shiner } from '../effects/Shiner';
import type { Good } from './goods';
import { InlayEffect } from './Inlay';
import { PictureFrame } from './PictureFrame';

/** A place for one thing: the thing, or a plus and what belongs there. */
export class Slot extends PictureFrame {
  protected static override readonly css: string = 'd frame slot empty';
  readonly _lblType = this.addChild(new Label());
  private inlays?: InlayEffect;
  private _good?: Good;

  constructor() {
    super();
    this.touchEnabled = true;
  }

  /** What belongs here, said while the slot is empty. */
  set kind(name: string) {
    this._lblType.text = name;
  }

  override get good(): Good | undefined {
    return this._good;
  }

  override set good(good: Good | undefined) {
    this._good = super.good = good;
    const { holes: [kind, holes, stones] = [0, 0, []], broken } = good ?? {};
    this.element.classList.toggle('empty', !good);
    if (holes) this.inlays ??= this.addChild(new InlayEffect());
    this.inlays?.setHole(kind, holes, stones);
    if (broken) Shiner.start(this, 30, 0xff0000, 1, 10, 10);
    else Shiner.stop(this);
  }
}
