import type { Point } from '../../platform/display/DisplayObject';

/** A point of a shore: it lies between a cell of the lake, wood or desert and a neighbour that is none. */
export interface Shore {
  inside: Point;
  outside: Point;
}

const ROW = 4096;
const MIDDLE = 2048;
/** One number for each cell, also for those beyond the edge of the map. */
export const cellKey = (x: number, y: number): number => (x + MIDDLE) * ROW + y + MIDDLE;
const cellOf = (key: number): Point => ({ x: Math.floor(key / ROW) - MIDDLE, y: (key % ROW) - MIDDLE });

/** The four cells round a crossing of the grid, counted from the first; and the steps from each to the next. */
const ROUND = [0, ROW, ROW + 1, 1];
const STEPS = [ROW, 1, -ROW, -1];

/**
 * Closed lines round all cells of a kind. Cells that touch only with their corners belong together: a river is one
 * ribbon whichever way it turns.
 */
export function shoresOf(cells: ReadonlySet<number>): Shore[][] {
  const nameOf = (inside: number, outside: number): number => inside * 4 + STEPS.indexOf(outside - inside);
  /** Round each crossing the line comes in at one shore point and leaves at the next. */
  const next = new Map<number, number>();
  for (const crossing of new Set([...cells].flatMap((cell) => ROUND.map((step) => cell - step)))) {
    const round = [0, 1, 2, 3, 4, 5, 6, 7].map((i) => crossing + ROUND[i % 4]);
    for (let i = 0; i < 4; i++) {
      if (!cells.has(round[i]) || cells.has(round[i + 1])) continue;
      let last = i + 1;
      while (!cells.has(round[last + 1])) last++;
      next.set(nameOf(round[i], round[i + 1]), nameOf(round[last + 1], round[last]));
    }
  }
  const lines: Shore[][] = [];
  while (next.size) {
    const line: Shore[] = [];
    for (let [at] = next.keys(); next.has(at); ) {
      const inside = Math.floor(at / 4);
      line.push({ inside: cellOf(inside), outside: cellOf(inside + STEPS[at % 4]) });
      const to = next.get(at)!;
      next.delete(at);
      at = to;
    }
    lines.push(line);
  }
  return lines;
}
