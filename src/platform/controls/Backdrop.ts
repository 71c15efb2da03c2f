import { DisplayObject } from '../display/DisplayObject';
import { resources } from '../resources';
import { Picture } from './Picture';

/** The painting behind a scene. Where a screen is wider than that, it goes on as its own mirror image. */
export class Backdrop extends DisplayObject {
  protected static override readonly css: string = 'd backdrop';
  /** The browser asks for a background once, and for this until it comes. */
  private readonly painting = new Picture().on('loaded', ({ data: hasCome }) => this.draw(!!hasCome));

  get source(): string {
    return this.painting.source;
  }

  set source(name: string) {
    this.painting.source = name;
    this.draw(true);
  }

  private draw(isThere: boolean): void {
    const url = isThere && this.source && resources.urlOf(this.source);
    this.element.style.backgroundImage = url ? `url("${url}")` : '';
  }
}
