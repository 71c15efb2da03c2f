import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';

/** A picture that blinks, twice a second changing. It is seen only while it does. */
export class AnimateGlisten extends DisplayObject {
  readonly _img = this.addChild(new Picture());

  constructor() {
    super();
    this.stop();
  }

  setImg(name: string): void {
    this._img.source = name;
  }

  start(): void {
    this.visible = true;
    this.element.classList.add('blinking');
  }

  stop(): void {
    this.visible = false;
    this.element.classList.remove('blinking');
  }
}
