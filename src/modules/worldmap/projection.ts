import type { Point } from '../../platform/display/DisplayObject';
import { mapBounds } from './cells';
import { WorldmapDataCache as M } from './WorldmapDataCache';

/**
 * How the map lies on the screen. A cell is a diamond; one step in x leads down to the right, one in y up to the right.
 * Offsets count from the cell in the centre, places from the view's upper left corner while the map is at rest.
 */

/** The cells as they are drawn: half rows from the back to the front, every second one shifted by half a cell. */
export function matrixToRhombus(row: number, column: number): Point {
  const half = Math.floor(row / 2);
  return { x: row + column - 9 - half, y: column + 2 - half };
}

/** The upper left corner of the box round a cell's diamond. */
export function rhombusToTopleft(dx: number, dy: number): Point {
  return { x: 512 + M.CELL_WIDTH_HALF * (dx + dy), y: 448 + M.CELL_HEIGHT_HALF * (dx - dy) };
}

/** The cell whose diamond holds a point. */
export function pointToRhombus(px: number, py: number): Point {
  const across = (px - 576) / M.CELL_WIDTH_HALF;
  const down = (py - 480) / M.CELL_HEIGHT_HALF;
  return { x: Math.round((across + down) / 2), y: Math.round((across - down) / 2) };
}

/** How far a town reaches to the sides of its diamond's middle, and up from there. */
const [BREADTH, HEIGHT] = [40, 60];

/** The cells whose towns could hide the field under a point, the foremost first. */
export function inFrontOf(px: number, py: number): Point[] {
  const { x, y } = pointToRhombus(px, py);
  return [{ x: x + 1, y: y - 1 }, { x: x + 1, y }, { x, y: y - 1 }].filter((cell) => {
    const corner = rhombusToTopleft(cell.x, cell.y);
    return Math.abs(px - corner.x - M.CELL_WIDTH_HALF) <= BREADTH && corner.y + M.CELL_HEIGHT_HALF - py <= HEIGHT;
  });
}

/** The whole map is a diamond too: its first cell lies in the left corner. */
export const [OVERVIEW_WIDTH, OVERVIEW_HEIGHT] = [1000, 500];

export function cellToOverview({ x, y }: Point, { min, max } = mapBounds()): Point {
  const grid = max - min + 1;
  return { x: (OVERVIEW_WIDTH / 2) * ((x + y - 2 * min) / grid), y: (OVERVIEW_HEIGHT / 2) * (1 + (x - y) / grid) };
}

/** The nearest cell to a point of the overview. */
export function overviewToCell(px: number, py: number): Point {
  const { min, max } = mapBounds();
  const grid = max - min + 1;
  const sum = (px / (OVERVIEW_WIDTH / 2)) * grid;
  const difference = (py / (OVERVIEW_HEIGHT / 2) - 1) * grid;
  const within = (cell: number): number => Math.min(max, Math.max(min, min + Math.round(cell)));
  return { x: within((sum + difference) / 2), y: within((sum - difference) / 2) };
}
