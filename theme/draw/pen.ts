/** Outlines as SVG path data. */

export type Point = readonly [x: number, y: number];
/** A point of a brush stroke with the stroke's width there. */
export type Touch = readonly [x: number, y: number, width: number];

export const mix = (a: number, b: number, t: number): number => a + (b - a) * t;

/** A number as short as a path needs it: tenths, no leading zero. */
export function short(value: number): string {
  const text = String(Math.round(value * 10) / 10);
  return text.replace(/^(-?)0\./, '$1.').replace(/^-0$/, '0');
}

const at = (point: readonly number[]): string => `${short(point[0])} ${short(point[1])}`;

export const line = (points: readonly Point[]): string => 'M' + points.map(at).join('L');
export const polygon = (points: readonly Point[]): string => line(points) + 'Z';

/** Points on the smooth curve through the given ones, `steps` for each stretch. */
export function through<P extends readonly number[]>(points: readonly P[], steps = 6): P[] {
  const curve: number[][] = [];
  for (let i = 0; i < points.length - 1; i++) {
    const b = points[i];
    const c = points[i + 1];
    const a = points[i - 1] ?? b;
    const d = points[i + 2] ?? c;
    for (let step = 0; step < steps; step++) {
      const t = step / steps;
      curve.push(
        b.map((_, k) => {
          const bend = 2 * a[k] - 5 * b[k] + 4 * c[k] - d[k];
          const twist = -a[k] + 3 * b[k] - 3 * c[k] + d[k];
          return (2 * b[k] + (c[k] - a[k]) * t + bend * t * t + twist * t * t * t) / 2;
        }),
      );
    }
  }
  curve.push([...points[points.length - 1]]);
  return curve as unknown as P[];
}

/** A smooth line through the points; closed, it becomes a round shape. */
export function smooth(points: readonly Point[], closed = false): string {
  const count = points.length;
  const near = (i: number): Point => (closed ? points[(i + count) % count] : points[Math.min(count - 1, Math.max(0, i))]);
  let path = 'M' + at(points[0]);
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const [a, b, c, d] = [near(i - 1), near(i), near(i + 1), near(i + 2)];
    const leave: Point = [b[0] + (c[0] - a[0]) / 6, b[1] + (c[1] - a[1]) / 6];
    const arrive: Point = [c[0] - (d[0] - b[0]) / 6, c[1] - (d[1] - b[1]) / 6];
    path += `C${at(leave)} ${at(arrive)} ${at(c)}`;
  }
  return closed ? path + 'Z' : path;
}

/**
 * A brush stroke: a smooth line that swells and thins with the width at each point, as an outline. Fixed strokes are
 * written as text, "x y width" for each point: `stroke('4 8 1, 10 12 3, 18 12 .5')`.
 */
export function stroke(touches: readonly Touch[] | string, steps = 3): string {
  const spine = through(
    typeof touches === 'string' ? touches.split(',').map((touch) => touch.trim().split(' ').map(Number) as unknown as Touch) : touches,
    steps,
  );
  const left: Point[] = [];
  const right: Point[] = [];
  spine.forEach(([x, y, width], i) => {
    const before = spine[Math.max(0, i - 1)];
    const after = spine[Math.min(spine.length - 1, i + 1)];
    const dx = after[0] - before[0];
    const dy = after[1] - before[1];
    const half = Math.max(0, width) / 2 / (Math.hypot(dx, dy) || 1);
    left.push([x - dy * half, y + dx * half]);
    right.unshift([x + dy * half, y - dx * half]);
  });
  return `M${at(left[0])}${edge(left)}L${at(right[0])}${edge(right)}Z`;
}

/** Curves along a row of points, from its first to its last. */
function edge(points: readonly Point[]): string {
  let path = '';
  for (let i = 1; i < points.length - 1; i++) {
    const to =
      i === points.length - 2 ? points[i + 1] : ([mix(points[i][0], points[i + 1][0], 0.5), mix(points[i][1], points[i + 1][1], 0.5)] as const);
    path += `Q${at(points[i])} ${at(to)}`;
  }
  return path;
}

/** The same random numbers from 0 to 1 for the same seed. */
export function dice(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let value = Math.imul(state ^ (state >>> 15), state | 1);
    value ^= value + Math.imul(value ^ (value >>> 7), value | 61);
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
}
