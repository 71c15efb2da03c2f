import type { Point } from '../../platform/display/DisplayObject';

/** Two lines of armies that face each other on a field. */
export interface Lines {
  /** Where the front column of the left and of the right side stands, and the first row. */
  leftBase: number;
  rightBase: number;
  toTop: number;
  colGap: number;
  rowGap: number;
  /** Each row stands so far behind the one above it. */
  slant: number;
  /** An attacker stops so far from whom he attacks. */
  approach: number;
  /** Where blades cross, from an attacker of the left and of the right side. */
  clash: readonly [left: number, right: number];
}

export interface Post {
  col: number;
  row: number;
}

/** Attackers come a little closer in the rows further down. */
const SLANT = 5;
const CLASH_HEIGHT = 39.5;

/** Where an army stands: column 0 is next to the enemy. */
export function placeOf({ leftBase, rightBase, toTop, colGap, rowGap, slant }: Lines, side: number, { col, row }: Post): Point {
  const back = colGap * col + slant * row;
  return { x: side === 1 ? leftBase - back : rightBase + back, y: toTop + rowGap * row };
}

/** Where an army of a side meets an enemy, and where their blades cross. */
export function meetingOf(lines: Lines, side: number, enemy: Post): { army: Point; clash: Point } {
  const { x, y } = placeOf({ ...lines, slant: SLANT }, 3 - side, enemy);
  const army = { x: side === 1 ? x - lines.approach : x + lines.approach, y };
  return { army, clash: { x: army.x + lines.clash[side - 1], y: y + CLASH_HEIGHT } };
}
