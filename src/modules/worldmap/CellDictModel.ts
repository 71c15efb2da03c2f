import { onePerLord } from '../../core/single';
import type { CellData } from '../../models/CellData';

/** The cells of the map on the screen, by their offset from its centre: "x,y". */
export const CellDictModel = onePerLord(class {
  dictCell: Record<string, CellData | undefined> = {};
});
