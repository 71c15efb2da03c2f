import { DisplayObject } from '../platform/display/DisplayObject';

/** The veil over the whole stage beneath a modal view: it takes every touch. */
export class OverLayer extends DisplayObject {
  protected static override readonly css: string = 'd t veil';

  constructor() {
    super();
    this.touchEnabled = true;
    this.left = this.top = this.right = this.bottom = 0;
  }
}
