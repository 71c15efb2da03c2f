import type { Point } from '../../platform/display/DisplayObject';

/** A point on a line, and how far along it lies, in whole percent. */
export interface PercentPoint {
  per: number;
  pt: Point;
}

/** Cuts lines by a rectangle. */
export class LineCrossTester {
  private rect_left = 0;
  private rect_top = 0;
  private rect_right = 0;
  private rect_bottom = 0;

  setRect(left: number, top: number, width: number, height: number): void {
    this.rect_left = left;
    this.rect_top = top;
    this.rect_right = left + width;
    this.rect_bottom = top + height;
  }

  /** Where the line from one point to the other enters the rectangle and where it leaves it; null when it stays outside. */
  checkCross(from: Point, to: Point): [PercentPoint, PercentPoint] | null {
    let [enter, leave] = [0, 1];
    for (const [start, end, low, high] of [[from.x, to.x, this.rect_left, this.rect_right], [from.y, to.y, this.rect_top, this.rect_bottom]]) {
      if (start === end) {
        if (start <= low || start >= high) return null;
        continue;
      }
      const [a, b] = [(low - start) / (end - start), (high - start) / (end - start)];
      enter = Math.max(enter, Math.min(a, b));
      leave = Math.min(leave, Math.max(a, b));
    }
    if (enter >= leave) return null;
    const at = (t: number): PercentPoint => ({
      per: Math.round(t * 100),
      pt: { x: Math.round(from.x + (to.x - from.x) * t), y: Math.round(from.y + (to.y - from.y) * t) },
    });
    return [at(enter), at(leave)];
  }
}
