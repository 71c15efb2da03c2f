import type { Point } from '../../platform/display/DisplayObject';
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
