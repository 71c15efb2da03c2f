import { DisplayObject } from '../display/DisplayObject';
import { resources } from '../resources';

/** After these pauses, in milliseconds, a picture that has not come is asked for again: each is twice as long as the one before. */
const [FIRST, LAST] = [1000, 600_000];

/** A picture by its name. It may come later than its place, or be none. */
export class Picture extends DisplayObject {
  protected static override readonly css: string = 'd pic blank';
  declare readonly element: HTMLImageElement;
  private _source = '';
  private again?: ReturnType<typeof setTimeout>;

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
    clearTimeout(this.again);
    const url = name && resources.urlOf(name);
    this.element.classList.toggle('blank', !url);
    if (url) this.fetch(url, FIRST);
    else this.element.removeAttribute('src');
  }

  private fetch(url: string, pause: number): void {
    const { element, source } = this;
    element.src = url;
    // A picture "x_jpg" has no transparent places of its own; it is cut out by the shape of "x".
    const shape = source.endsWith('_jpg') ? resources.urlOf(source.slice(0, -4)) : '';
    element.style.maskImage = shape && `url("${shape}")`;
    element.onload = () => {
      element.classList.remove('blank');
      this.emit('loaded', true);
    };
    element.onerror = () => {
      resources.reportMissing(source);
      element.classList.add('blank');
      element.style.maskImage = '';
      this.emit('loaded', false);
      if (pause < LAST) this.again = setTimeout(() => this.fetch(url, pause * 2), pause);
    };
  }
}
