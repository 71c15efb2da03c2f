import type { Point } from '../pen.ts';

/** The joint of a limb that reaches from one point to another: knee or elbow, out to one side (1 or -1) or the other. */
export function joint(from: Point, to: Point, upper: number, lower: number, side: number): Point {
  const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
  const reach = Math.max(1, Math.hypot(dx, dy));
  const along = Math.min(upper, (upper * upper - lower * lower + reach * reach) / (2 * reach));
  const out = Math.sqrt(Math.max(0, upper * upper - along * along)) * side;
  return [from[0] + (dx * along - dy * out) / reach, from[1] + (dy * along + dx * out) / reach];
}

/** A point turned about another, in degrees. */
export function turned([px, py]: Point, by: number, [x, y]: Point): Point {
  const angle = (by * Math.PI) / 180;
  return [x + (px - x) * Math.cos(angle) - (py - y) * Math.sin(angle), y + (px - x) * Math.sin(angle) + (py - y) * Math.cos(angle)];
}
