import { DisplayObject } from '../display/DisplayObject';
import { DispatchedEvent } from '../EventDispatcher';
import { parseMarkup, type Run } from '../markup';
import { openUrl } from '../web';
import { cssColor, inkOf } from './ink';
import { Picture } from './Picture';

/** A picture as a sign of the text. */
function glyph({ picture, size = 24 }: Run): HTMLElement {
  const sign = new Picture();
  sign.look = 'glyph';
  sign.source = picture!;
  sign.width = sign.height = size;
  return sign.element;
}

/** As the sizes of the theme: on a small screen no smaller than can be read. */
const legible = (units: number): string => `max(${units}px, var(--legible))`;

/** How many signs wide a text is: a letter or a digit takes half of one, and a little more. */
const breadth = (text: string): number => text.replace(/[!-~]/g, '').length * 0.43 + text.length * 0.57;

/** Text. Plain text is shown as it is; markup and styled runs become elements, never HTML. */
export class Label extends DisplayObject {
  protected static override readonly css: string = 'd label';
  private _text = '';
  private _style = '';
  /** How many signs have room in its one line. A longer text is written smaller, as far as it can be read. */
  fits?: number;

  get text(): string {
    return this._text;
  }

  set text(value: string | number) {
    const text = String(value ?? '');
    if (text === this._text) return;
    this._text = text;
    const share = this.fits ? this.fits / breadth(text) : 1;
    const node = this.element.firstChild;
    if (share < 1) this.shrink(text, share);
    // The one text node stays, which is what makes a countdown cheap.
    else if (node instanceof Text && !node.nextSibling) node.data = text;
    else this.element.textContent = text;
  }

  private shrink(text: string, share: number): void {
    const span = document.createElement('span');
    span.className = 'shrunk';
    span.style.setProperty('--share', share.toFixed(3));
    span.textContent = text;
    this.element.replaceChildren(span);
  }

  /** Text with the markup of the game's texts: font, b, i, u, a, p and br. */
  set markup(source: string) {
    this.textFlow = parseMarkup(source);
  }

  set textFlow(runs: readonly Run[]) {
    this._text = runs.map((r) => r.text).join('');
    this.element.replaceChildren();
    let paragraph: HTMLElement = this.element;
    runs.forEach((run, i) => {
      if (run.align !== runs[i - 1]?.align) paragraph = this.paragraph(run.align);
      paragraph.append(this.span(run));
    });
  }

  /** Where text of an alignment goes: its own lines, or those of the label. */
  private paragraph(align: Run['align']): HTMLElement {
    if (!align) return this.element;
    const lines = this.element.appendChild(document.createElement('div'));
    lines.style.textAlign = align;
    return lines;
  }

  /** Puts a styled piece behind what is there. */
  add(run: Run): void {
    this._text += run.text;
    this.element.append(this.span(run));
  }

  private span(run: Run): HTMLElement | Text {
    if (Object.keys(run).length === 1) return document.createTextNode(run.text);
    if (run.picture) return glyph(run);
    const leads = !!run.link || run.url !== undefined;
    const span: HTMLElement = document.createElement(leads ? 'a' : 'span');
    const style = span.style;
    span.textContent = run.text;
    if (run.color !== undefined) style.color = inkOf(run.color);
    if (run.size) style.fontSize = legible(Math.max(15, run.size));
    if (run.bold) style.fontWeight = '700';
    if (run.italic) style.fontStyle = 'italic';
    if (run.underline) style.textDecoration = 'underline';
    if (run.across) style.textCombineUpright = 'all';
    if (run.stroke) {
      style.setProperty('-webkit-text-stroke', `${run.stroke}px ${cssColor(run.strokeColor ?? 0)}`);
      style.paintOrder = 'stroke';
    }
    if (leads) {
      span.role = 'link';
      span.tabIndex = 0;
      const follow = (): void => (run.url ? openUrl(run.url) : void this.dispatch(new DispatchedEvent('link', run.link, true)));
      span.addEventListener('click', follow);
      span.addEventListener('keydown', (e: KeyboardEvent) => e.key === 'Enter' && !e.repeat && follow());
    }
    return span;
  }

  /** One of the theme's named styles. */
  get style(): string {
    return this._style;
  }

  set style(name: string) {
    if (this._style) this.element.classList.remove(this._style);
    if (name) this.element.classList.add(name);
    this._style = name;
  }

  /** A colour with a meaning, as texts give it: the theme has an ink for it on every ground. */
  set textColor(color: number) {
    this.element.style.color = inkOf(color);
  }

  set size(units: number) {
    this.element.style.fontSize = legible(units);
  }

  set bold(on: boolean) {
    this.element.style.fontWeight = on ? '700' : '500';
  }

  set textAlign(value: string) {
    this.element.style.textAlign = value;
  }

  /** Whether the text stands in the middle of the label's height. */
  set middle(on: boolean) {
    this.element.classList.toggle('middle', on);
  }

  override get width(): number {
    return super.width;
  }

  /** A label with a width of its own breaks its lines. */
  override set width(value: number) {
    super.width = value;
    this.element.classList.toggle('wrap', !Number.isNaN(value));
  }

  /** The number of lines as they stand on the screen. */
  get numLines(): number {
    const { element } = this;
    const { height } = element.style;
    // The place that was given to the text may be higher than the text.
    element.style.height = 'auto';
    const lines = Math.round(element.scrollHeight / parseFloat(getComputedStyle(element).lineHeight)) || 0;
    element.style.height = height;
    return lines;
  }
}
