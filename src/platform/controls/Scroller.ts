import { DisplayObject } from '../display/DisplayObject';

/** Shows a part of what it holds and lets the player move the rest into view, as the browser does it. */
export class Scroller extends DisplayObject {
  protected static override readonly css: string = 'd t scroll';

  /** Before it has ever moved it need not be led back to its beginning, which takes the browser a whole layout. */
  private hasMoved = false;

  constructor() {
    super();
    this.touchEnabled = true;
    this.element.addEventListener('scroll', () => {
      this.hasMoved = true;
      this.emit('scroll');
    }, { passive: true });
  }

  get viewport(): DisplayObject | undefined {
    return this.children[0];
  }

  set viewport(view: DisplayObject | undefined) {
    this.removeChildren();
    if (view) this.addChild(view);
  }

  get scrollV(): number {
    return this.element.scrollTop;
  }

  set scrollV(value: number) {
    if (!value && !this.hasMoved) return;
    this.hasMoved = true;
    this.element.scrollTop = value;
  }

  get scrollH(): number {
    return this.element.scrollLeft;
  }

  set scrollH(value: number) {
    this.element.scrollLeft = value;
  }

  get contentHeight(): number {
    return this.element.scrollHeight;
  }

  /** Which ways it moves: "v", "h" or both. */
  set directions(value: 'v' | 'h' | 'vh' | '') {
    this.element.style.overflowY = value.includes('v') ? 'auto' : 'hidden';
    this.element.style.overflowX = value.includes('h') ? 'auto' : 'hidden';
  }
}
