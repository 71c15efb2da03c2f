import { DisplayObject } from '../display/DisplayObject';
import { cssColor } from './ink';

const SVG = 'http://www.w3.org/2000/svg';
const svg = (name: string, attributes: Record<string, string | number> = {}): SVGElement => {
  const element = document.createElementNS(SVG, name);
  for (const key in attributes) element.setAttribute(key, String(attributes[key]));
  return element;
};
const n = (value: number): number => Math.round(value * 100) / 100;

/** Drawn with lines and fills. It is touched where it is filled, exactly, even if the fill cannot be seen. */
export class Shape extends DisplayObject {
  protected static override readonly css: string = 'd shape';
  private readonly canvas = svg('svg');
  private path?: SVGElement;
  private data = '';

  constructor() {
    super();
    this.element.append(this.canvas);
  }

  clear(): this {
    this.canvas.replaceChildren();
    this.path = undefined;
    this.data = '';
    return this;
  }

  /** What is drawn from now on is filled with a colour. */
  fill(color: number, alpha = 1): this {
    return this.begin({ fill: cssColor(color), 'fill-opacity': alpha });
  }

  /** What is drawn from now on is a line; after a fill, it gets this outline. */
  stroke(width: number, color = 0, alpha = 1): this {
    if (!this.path || this.data) this.begin({ fill: 'none' });
    for (const [key, value] of [['stroke', cssColor(color)], ['stroke-width', width], ['stroke-opacity', alpha]]) this.path!.setAttribute(String(key), String(value));
    return this;
  }

  moveTo(x: number, y: number): this {
    return this.draw(`M${n(x)} ${n(y)}`);
  }

  lineTo(x: number, y: number): this {
    return this.draw(`L${n(x)} ${n(y)}`);
  }

  close(): this {
    return this.draw('Z');
  }

  rect(x: number, y: number, width: number, height: number): this {
    return this.draw(`M${n(x)} ${n(y)}h${n(width)}v${n(height)}h${n(-width)}Z`);
  }

  /** The corners are quarters of an ellipse of the given width and height. */
  roundRect(x: number, y: number, width: number, height: number, cornerWidth: number, cornerHeight = cornerWidth): this {
    const rx = Math.min(cornerWidth, width) / 2;
    const ry = Math.min(cornerHeight, height) / 2;
    const corner = (dx: number, dy: number) => `a${n(rx)} ${n(ry)} 0 0 1 ${n(dx)} ${n(dy)}`;
    return this.draw(
      `M${n(x + rx)} ${n(y)}h${n(width - 2 * rx)}${corner(rx, ry)}v${n(height - 2 * ry)}${corner(-rx, ry)}h${n(2 * rx - width)}${corner(-rx, -ry)}v${n(2 * ry - height)}${corner(rx, -ry)}Z`,
    );
  }

  circle(x: number, y: number, radius: number): this {
    return this.ellipse(x, y, radius, radius);
  }

  ellipse(x: number, y: number, rx: number, ry: number): this {
    return this.draw(`M${n(x - rx)} ${n(y)}a${n(rx)} ${n(ry)} 0 1 1 ${n(2 * rx)} 0a${n(rx)} ${n(ry)} 0 1 1 ${n(-2 * rx)} 0Z`);
  }

  /** Part of a circle, clockwise between two angles in radians; it joins on to what was drawn before. */
  arc(x: number, y: number, radius: number, from: number, to: number): this {
    const sweep = Math.min(to - from, Math.PI * 2);
    const middle = from + sweep / 2;
    const point = (a: number) => `${n(x + radius * Math.cos(a))} ${n(y + radius * Math.sin(a))}`;
    const step = (a: number) => `A${n(radius)} ${n(radius)} 0 0 1 ${point(a)}`;
    return this.draw(`${this.data ? 'L' : 'M'}${point(from)}${step(middle)}${step(from + sweep)}`);
  }

  private begin(attributes: Record<string, string | number>): this {
    this.path = this.canvas.appendChild(svg('path', attributes));
    this.data = '';
    return this;
  }

  private draw(step: string): this {
    if (!this.path) this.fill(0);
    this.data += step;
    this.path!.setAttribute('d', this.data);
    return this;
  }
}
