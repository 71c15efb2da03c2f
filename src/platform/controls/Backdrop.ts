import { DisplayObject } from '../display/DisplayObject';
import { resources } from '../resources';

/** The painting behind a scene. Where a screen is wider than that, it goes on as its own mirror image. */
export class Backdrop extends DisplayObject {
  protected static override readonly css: string = 'd backdrop';
  private _source = '';

  get source(): string {
    return this._source;
  }

  set source(name: string) {
    this._source = name;
    const url = name && resources.urlOf(name);
    this.element.style.backgroundImage = url && `url("${url}")`;
  }
}
