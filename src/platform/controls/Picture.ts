import { DisplayObject } from '../display/DisplayObject';
import { resources } from '../resources';

/** A picture by its name. It may come later than its place, or be none. */
export class Picture extends DisplayObject {
  protected static override readonly css: string = 'd pic blank';
  declare readonly element: HTMLImageElement;
  private _source = '';

  constructor() {
    super('img');
    this.element.alt = '';
    this.element.draggable = false;
  }

  get source(): string {
    return this._source;
  }

  set source(name: string) {
    if (name === this._source) return;
    this._source = name;
    const url = name && resources.urlOf(name);
    this.element.classList.toggle('blank', !url);
    if (!url) {
      this.element.removeAttribute('src');
      return;
    }
    this.element.src = url;
    // A picture "x_jpg" has no transparent places of its own; it is cut out by the shape of "x".
    const shape = name.endsWith('_jpg') ? resources.urlOf(name.slice(0, -4)) : '';
    this.element.style.maskImage = shape && `url("${shape}")`;
    this.element.onload = () => this.emit('loaded', true);
    this.element.onerror = () => {
      resources.reportMissing(name);
      this.element.classList.add('blank');
      this.emit('loaded', false);
    };
  }
}
