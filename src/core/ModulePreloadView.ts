import { Picture } from '../platform/controls/Picture';
import { DisplayObject } from '../platform/display/DisplayObject';
import { onePerPage } from './single';

/** A turning mark over a clear cover that takes every touch, while something is waited for. */
export class ModulePreloadView extends DisplayObject {
  protected static override readonly css: string = 'd t waiting';

  static get instance(): ModulePreloadView {
    return onePerPage(this);
  }

  constructor() {
    super();
    this.touchEnabled = true;
    this.left = this.top = this.right = this.bottom = 0;
    this.addChild(new Picture()).source = 'login_waiting';
  }
}
