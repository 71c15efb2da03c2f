import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';
import { resources } from '../../platform/resources';
import { easing, Tween } from '../../platform/tween';

/** A number written in pictures, one for each character: "gold_7" and "gold_comma" for the prefix "gold". */
export class NumberClip extends DisplayObject {
  protected static override readonly css: string = 'd clip';

  static readonly ALIGN_LEFT = 'left';
  static readonly ALIGN_CENTER = 'center';
  static readonly ALIGN_RIGHT = 'right';
  /** A roll has reached its number. */
  static readonly COMPLETE = 'COMPLETE';

  /** Where the characters stand: from the clip's place on, about it, or up to the end of its area. */
  align = NumberClip.ALIGN_CENTER;
  /** The width that every character gets; 0 for its own. */
  cellWidth = 0;
  /** Between characters of their own width. */
  gap = 0;
  areaWidth = 0;
  private readonly row = this.addChild(new DisplayObject());
  private _num = -1;
  private _source = '';
  private rolling = false;
  private totalWidth = 0;

  constructor(prefix = '', align = NumberClip.ALIGN_CENTER, gap = 0, cellWidth = 0, areaWidth = 0) {
    super();
    this._source = prefix;
    Object.assign(this, { align, gap, cellWidth, areaWidth });
    this.on('removed', () => this.rolling && (this.num = this._num));
  }

  /** The prefix of the pictures' names. */
  set source(prefix: string) {
    this._source = prefix;
  }

  get num(): number {
    return this._num;
  }

  /** A negative number is drawn without its sign. A text is drawn as it stands. */
  set num(value: number | string) {
    Tween.kill(this);
    this.rolling = false;
    if (typeof value === 'number') this._num = value;
    this.setString(typeof value === 'number' ? String(Math.abs(value)) : value);
  }

  /** Keeps a number without drawing it. */
  setNum(value: number): void {
    this._num = value;
  }

  /** Puts zeros in front of a text that is shorter. */
  addZero(text: string, length = 5): string {
    return text.padStart(length, '0');
  }

  /** The width of what is drawn, where characters have a common one. */
  getTotalWidth(): number {
    return this.totalWidth;
  }

  setString(text: string): void {
    this.row.removeChildren();
    this.row.clipped = false;
    let x = 0;
    for (const character of text) {
      this.put(character, x);
      x += this.cellWidth || this.sizeOf(character).width + this.gap;
    }
    this.layout(text.length * this.cellWidth);
  }

  /** Rolls from one whole number to another like a counter: each digit that changes slides up, and the next one after it. */
  showNumEffect(from: number, to: number, duration = 500, steps = 30): void {
    this.num = to;
    if (from === to) return;
    const step = Math.ceil(Math.abs(from - to) / steps) * Math.sign(to - from);
    const seconds = Math.max(100, duration) / 1000;
    const roll = (now: number): void => {
      this.rolling = now !== to;
      if (!this.rolling) return void this.emit(NumberClip.COMPLETE);
      const next = step > 0 ? Math.min(now + step, to) : Math.max(now + step, to);
      this.turn(now, next, String(Math.max(from, to)).length, seconds);
      Tween.call(seconds, () => roll(next), this);
    };
    roll(from);
  }

  private turn(now: number, next: number, length: number, seconds: number): void {
    const { width, height } = this.sizeOf('9');
    const cell = this.cellWidth || width + this.gap;
    this.row.removeChildren();
    this.row.clipped = true;
    this.row.width = length * cell;
    this.row.height = height;
    for (let i = 0; i < length; i++) {
      const [old, fresh] = [now, next].map((value) => String(value).padStart(length)[i]);
      const x = i * cell;
      const leaving = old === ' ' ? undefined : this.put(old, x);
      if (old === fresh) continue;
      if (leaving) Tween.to(leaving, seconds, { y: -height, alpha: 0.5 });
      if (fresh !== ' ') Tween.fromTo(this.put(fresh, x), seconds, { y: height, alpha: 0.5 }, { y: 0, alpha: 1 }, { ease: easing.quad.out });
    }
    this.layout(length * this.cellWidth);
  }

  private put(character: string, x: number): Picture {
    const { width } = this.sizeOf(character);
    const picture = this.row.addChild(new Picture());
    picture.source = this.getNumberResource(character);
    picture.x = x + (this.cellWidth && (this.cellWidth - width) / 2);
    picture.y = 0;
    return picture;
  }

  /** The name of the picture for a digit or another character. */
  getNumberResource(character: string | number): string {
    if (typeof character === 'number' && !(character >= 0 && character <= 9)) throw new RangeError('num 应为0-9中的整数');
    return `${this._source}_${character === ',' ? 'comma' : character}`;
  }

  private sizeOf(character: string): { width: number; height: number } {
    return resources.sizeOf(this.getNumberResource(character)) ?? { width: 0, height: 0 };
  }

  private layout(width: number): void {
    this.totalWidth = width;
    this.row.x = { center: -width / 2, right: this.areaWidth - width }[this.align] ?? 0;
  }
}
