import { onPhone } from '../host';
import { DisplayObject, type Point } from './DisplayObject';
import { followKeys } from './keys';
import { followTouches, taker } from './touch';

const HEIGHT = 600;
const MIN_WIDTH = 1000;
const MAX_WIDTH = 1276;
/** Below this scale what is touched and read must be larger. */
const SMALL = 0.85;
/** A phone whose stage is narrower than this is a short one: there is less room at the sides. */
const SHORT = 1200;
/** How large a phone shows one unit of a window, in pixels of the page: the smallest text, 15, has 12. */
const WINDOW_UNIT = 0.8;

/**
 * The root of all that is seen: 600 units high, as wide as the window's proportions give (at least 1000, on a desktop
 * at most 1276), shown as large as fits. A phone held upright gets it turned by a quarter. Nothing on it sees that scale.
 */
export class Stage extends DisplayObject {
  protected static override readonly css = 'd stage';

  stageWidth = 0;
  stageHeight = HEIGHT;
  /** On a phone: how much nearer than the stage its windows stand, at least and at most. */
  near?: readonly [least: number, most: number];
  private factor = 1;
  private turned = false;
  private pageSize = [0, 0];
  /** Asking the browser for it takes long, so it is done once for each size. */
  private clear?: [left: number, width: number];

  constructor(private readonly page: HTMLElement) {
    super();
    page.append(this.element);
    this.measure();
    this.enter(this);
    followTouches(this);
    followKeys(this);
    addEventListener('resize', () => this.onResize());
  }

  private onResize(): void {
    // The phone's own keyboard takes away height; the game stays as it is behind it, unless the phone is turned.
    const field = document.activeElement;
    const typing = field instanceof HTMLTextAreaElement || (field instanceof HTMLInputElement && field.inputMode !== 'none');
    const [width, height] = this.pageSize;
    if (onPhone() && typing && this.page.clientWidth === width && this.page.clientHeight <= height) return;
    const { stageWidth, factor, turned } = this;
    this.measure();
    if (stageWidth !== this.stageWidth || factor !== this.factor || turned !== this.turned) this.emit('resize');
  }

  private measure(): void {
    this.clear = undefined;
    const width = this.page.clientWidth || MIN_WIDTH;
    const height = this.page.clientHeight || HEIGHT;
    this.pageSize = [width, height];
    this.turned = onPhone() && height > width;
    const [long, short] = this.turned ? [height, width] : [width, height];
    const fitting = (HEIGHT * long) / short;
    this.stageWidth = Math.round(Math.max(MIN_WIDTH, onPhone() ? fitting : Math.min(MAX_WIDTH, fitting)));
    this.factor = Math.min(long / this.stageWidth, short / HEIGHT);
    // A tablet shows the stage as large as a desktop does.
    const phone = onPhone() && this.factor < SMALL;
    this.near = phone ? [WINDOW_UNIT / this.factor, 1 / this.factor] : undefined;
    this.element.classList.toggle('fingered', onPhone());
    this.element.classList.toggle('turned', this.turned);
    this.element.classList.toggle('phone', phone);
    this.element.classList.toggle('short', phone && this.stageWidth < SHORT);
    const style = this.element.style;
    style.setProperty('--wide', `${this.stageWidth}px`);
    style.setProperty('--unit', String(this.factor));
    // What a phone's cut-out takes away at the sides, in units of the stage: the browser works it out there.
    const sides = this.turned ? ['top', 'bottom'] : ['left', 'right'];
    style.scrollPaddingInline = sides.map((side) => `calc(env(safe-area-inset-${side}, 0px) / ${this.factor})`).join(' ');
    style.width = `${this.stageWidth}px`;
    style.height = `${HEIGHT}px`;
    const left = (width - (this.turned ? -HEIGHT : this.stageWidth) * this.factor) / 2;
    const top = (height - (this.turned ? this.stageWidth : HEIGHT) * this.factor) / 2;
    // What a phone's cut-out and its home line take away, in units of the stage.
    const edges = this.turned ? ['top', 'right', 'bottom', 'left'] : ['left', 'top', 'right', 'bottom'];
    ['left', 'top', 'right', 'bottom'].forEach((edge, i) => style.setProperty(`--inset-${edge}`, `calc(env(safe-area-inset-${edges[i]}, 0px) / ${this.factor})`));
    style.transform = `translate(${left}px,${top}px) ${this.turned ? 'rotate(90deg) ' : ''}scale(${this.factor})`;
  }

  /** What the cut-out leaves of the width. */
  get clearWidth(): [left: number, width: number] {
    if (!this.clear) {
      const { scrollPaddingLeft: west, scrollPaddingRight: east } = getComputedStyle(this.element);
      const left = parseFloat(west) || 0;
      this.clear = [left, this.stageWidth - left - (parseFloat(east) || 0)];
    }
    return this.clear;
  }

  /** Pixels of the screen for one unit. */
  get density(): number {
    return this.factor * devicePixelRatio;
  }

  /** A point of the window, in units of the stage. */
  toStagePoint(clientX: number, clientY: number): Point {
    const box = this.element.getBoundingClientRect();
    const x = (clientX - box.left) / this.factor;
    const y = (clientY - box.top) / this.factor;
    return this.turned ? { x: y, y: HEIGHT - x } : { x, y };
  }

  /** Who would take a touch at a point of the stage if a view did not lie over him. */
  beneath(view: DisplayObject, x: number, y: number): DisplayObject | undefined {
    const { left, right, top } = this.element.getBoundingClientRect();
    const [clientX, clientY] = this.turned ? [right - y * this.factor, top + x * this.factor] : [left + x * this.factor, top + y * this.factor];
    for (const element of document.elementsFromPoint(clientX, clientY)) {
      const object = view.element.contains(element) ? undefined : taker(element);
      if (object) return object;
    }
    return undefined;
  }

  /** A box of the window, in units of the stage. */
  toStage(box: DOMRect): DOMRect {
    const a = this.toStagePoint(box.left, box.top);
    const b = this.toStagePoint(box.right, box.bottom);
    return new DOMRect(Math.min(a.x, b.x), Math.min(a.y, b.y), Math.abs(a.x - b.x), Math.abs(a.y - b.y));
  }
}
