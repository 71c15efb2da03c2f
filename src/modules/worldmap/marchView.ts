import type { Point } from '../../platform/display/DisplayObject';
import { UserInfoModel } from '../../models/UserInfoModel';
import { cellAt } from '../../rules/cells';
import { LineCrossTester } from './LineCrossTester';
import { rhombusToTopleft } from './projection';
import { WorldmapDataCache } from './WorldmapDataCache';

const [SIDE, ABOVE] = [400, 200];

/** The view, with as much around it as the map shows while it is dragged. Marches are drawn only there. */
export const seen = new LineCrossTester();
seen.setRect(-SIDE, -ABOVE, WorldmapDataCache.SCREEN_WIDTH + 2 * SIDE, WorldmapDataCache.SCREEN_HEIGHT + 2 * ABOVE);

/** The middle of a cell on the screen. */
export function cellPoint(x: number, y: number): Point {
  const corner = rhombusToTopleft(x - UserInfoModel.nXCenter, y - UserInfoModel.nYCenter);
  return { x: corner.x + WorldmapDataCache.CELL_WIDTH_HALF, y: corner.y + WorldmapDataCache.CELL_HEIGHT_HALF };
}

export const cityPoint = (cityId: number): Point => cellPoint(...cellAt(cityId));
