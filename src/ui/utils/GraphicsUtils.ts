import { ExMath } from '../../core/utils/ExMath';
import type { Shape } from '../../platform/controls/Shape';
import { ColorUtils } from './ColorUtils';

const RED = 0xffff0000;
const joined = <T>(list: readonly T[], times: number): T[] => Array.from({ length: times }, () => list).flat();

/** What can be drawn on: a shape, or whatever has one. */
type Target = Shape | { readonly graphics?: Shape } | undefined;

/** Simple drawings. Colours are 0xRRGGBB with an alpha, or 0xAARRGGBB where a shape has both a line and a fill. */
export class GraphicsUtils {
  /** The surface of a target; without one nothing is drawn. */
  static getGraphics(target: Target): Shape | undefined {
    return target && ('moveTo' in target ? target : target.graphics);
  }

  static clear(target: Target): void {
    this.getGraphics(target)?.clear();
  }

  /** A colour of -1 leaves out the fill or the line. A fill with an alpha of 0 still takes touches. */
  static drawRect(target: Target, x = 0, y = 0, width = 10, height = 10, fillColor = -1, fillAlpha = 1, lineColor = -1, lineAlpha = 1, thickness = 1, corner = 0): void {
    if (fillColor < 0 && lineColor < 0) return;
    const pen = this.getGraphics(target);
    if (fillColor >= 0) pen?.fill(fillColor, fillAlpha);
    if (lineColor >= 0) pen?.stroke(thickness, lineColor, lineAlpha);
    if (corner) pen?.roundRect(x, y, width, height, corner);
    else pen?.rect(x, y, width, height);
  }

  /** Bands of two colours in turn, one below the other or side by side. */
  static drawAlert(target: Target, x: number, y: number, width: number, height: number, band = 23, secondColor = 0, secondAlpha = 0.2, firstColor = 0, firstAlpha = 0, stacked = true): void {
    const pen = this.getGraphics(target);
    const length = stacked ? height : width;
    for (let from = 0, i = 0; from < length; from += band, i++) {
      const size = Math.min(band, length - from);
      if (i % 2) pen?.fill(secondColor, secondAlpha);
      else pen?.fill(firstColor, firstAlpha);
      if (stacked) pen?.rect(x, y + from, width, size);
      else pen?.rect(x + from, y, size, height);
    }
  }

  /** Part of a disc, in degrees; a whole turn is a circle. Without `fromCentre` it is cut off by the straight line. */
  static drawSector(target: Target, x: number, y: number, radius: number, sweep: number, start = 0, line = RED, fill = RED, fromCentre = false): void {
    const pen = begin(target, line, fill);
    if (Math.abs(sweep) >= 360) return void pen?.circle(x, y, radius);
    if (fromCentre) pen?.moveTo(x, y);
    const [from, to] = [start, start + sweep].sort((a, b) => a - b);
    pen?.arc(x, y, radius, ExMath.angleToRadian(from), ExMath.angleToRadian(to));
    if (fromCentre) pen?.close();
  }

  /** An even polygon whose corners lie on the radius. */
  static drawPolygon(target: Target, x: number, y: number, sides: number, radius: number, line = RED, fill = RED, rotation = 0): void {
    trace(begin(target, line, fill), x, y, Array.from({ length: sides }, (_, i) => [radius, rotation + (i * 360) / sides]));
  }

  /** The same by the length of its sides. */
  static drawPolygon2(target: Target, x: number, y: number, sides: number, side: number, line = RED, fill = RED, rotation = 0): void {
    this.drawPolygon(target, x, y, sides, side / 2 / Math.sin(Math.PI / sides), line, fill, rotation);
  }

  /** The points lie on the second radius, the first of them on top; the corners between them on the first. */
  static drawStar(target: Target, x: number, y: number, points: number, radius: number, pointRadius: number, line = RED, fill = RED, rotation = 0): void {
    if (points < 3) return;
    trace(begin(target, line, fill), x, y, Array.from({ length: points * 2 }, (_, i) => [i % 2 ? radius : pointRadius, rotation - 90 + (i * 180) / points]));
  }

  /** The lines between rows and columns of the given sizes, and the border round them. */
  static drawGrid(target: Target, x: number, y: number, heights: readonly number[], widths: readonly number[], rowRepeats = 1, columnRepeats = 1, color = 0xff00, alpha = 1, thickness = 1, border = true): void {
    const rows = joined(heights, rowRepeats);
    const columns = joined(widths, columnRepeats);
    const [width, height] = [ExMath.sum(columns), ExMath.sum(rows)];
    const pen = this.getGraphics(target)?.stroke(thickness, color, alpha);
    for (let i = 1; i < rows.length; i++) pen?.moveTo(x, y + ExMath.sum(rows.slice(0, i))).lineTo(x + width, y + ExMath.sum(rows.slice(0, i)));
    for (let i = 1; i < columns.length; i++) pen?.moveTo(x + ExMath.sum(columns.slice(0, i)), y).lineTo(x + ExMath.sum(columns.slice(0, i)), y + height);
    if (border) pen?.rect(x, y, width, height);
  }

  static drawDashRect(target: Target, x: number, y: number, width: number, height: number, thickness = 1, color = 0xff0000, alpha = 1, dash = 5, gap = 5): void {
    for (const top of [y, y + height]) this.drawHDashLine(target, x, top, width, thickness, color, alpha, dash, gap);
    for (const left of [x, x + width]) this.drawVDashLine(target, left, y, height, thickness, color, alpha, dash, gap);
  }

  static drawHDashLine(target: Target, x: number, y: number, length: number, thickness = 1, color = 0xff0000, alpha = 1, dash = 5, gap = 5): void {
    const pen = this.getGraphics(target)?.stroke(thickness, color, alpha);
    for (const [from, to] of dashes(length, dash, gap)) pen?.moveTo(x + from, y).lineTo(x + to, y);
  }

  static drawVDashLine(target: Target, x: number, y: number, length: number, thickness = 1, color = 0xff0000, alpha = 1, dash = 5, gap = 5): void {
    const pen = this.getGraphics(target)?.stroke(thickness, color, alpha);
    for (const [from, to] of dashes(length, dash, gap)) pen?.moveTo(x, y + from).lineTo(x, y + to);
  }

  /** By how much dashes and gaps are stretched, so that the line ends with a dash. */
  static getDashScale(length: number, dash: number, gap: number): number {
    return (Math.ceil((length - dash) / (dash + gap)) * (dash + gap) + dash) / length;
  }

  static drawCross(target: Target, x = 0, y = 0, size = 10, color = 0, alpha = 1, thickness = 1): void {
    const half = Math.floor(size / 2);
    this.getGraphics(target)?.stroke(thickness, color, alpha).moveTo(x - half, y).lineTo(x + half + 1, y).moveTo(x, y - half).lineTo(x, y + half + 1);
  }
}

function begin(target: Target, line: number, fill: number): Shape | undefined {
  const [fillAlpha, fillColor] = ColorUtils.separate(fill);
  const [lineAlpha, lineColor] = ColorUtils.separate(line);
  return GraphicsUtils.getGraphics(target)?.fill(fillColor, fillAlpha).stroke(1, lineColor, lineAlpha);
}

function trace(pen: Shape | undefined, x: number, y: number, corners: readonly (readonly number[])[]): void {
  corners.forEach(([radius, degrees], i) => {
    const [px, py] = [x + Math.cos(ExMath.angleToRadian(degrees)) * radius, y + Math.sin(ExMath.angleToRadian(degrees)) * radius];
    if (i) pen?.lineTo(px, py);
    else pen?.moveTo(px, py);
  });
  pen?.close();
}

function dashes(length: number, dash: number, gap: number): [from: number, to: number][] {
  const scale = GraphicsUtils.getDashScale(length, dash, gap);
  const list: [number, number][] = [];
  for (let from = 0; from < length; from += (dash + gap) * scale) list.push([from, Math.min(from + dash * scale, length)]);
  return list;
}
