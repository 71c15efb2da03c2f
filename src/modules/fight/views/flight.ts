import type { Point } from '../../../platform/display/DisplayObject';

const STEPS = 8;

/** The path of something thrown, that looks where it flies: a line, or a bow of that height. */
export function flight(from: Point, to: Point, height: number): Keyframe[] {
  return Array.from({ length: STEPS + 1 }, (_, i) => {
    const t = i / STEPS;
    const x = from.x + (to.x - from.x) * t;
    const y = from.y + (to.y - from.y) * t - 4 * height * t * (1 - t);
    const turn = Math.atan2(to.y - from.y - 4 * height * (1 - 2 * t), to.x - from.x);
    return { transform: `translate(${x.toFixed(1)}px,${y.toFixed(1)}px) rotate(${turn.toFixed(3)}rad)` };
  });
}
