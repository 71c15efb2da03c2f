import type { CellData } from '../../models/CellData';

/** The cells of the map on the screen, by their offset from its centre: "x,y". */
export class CellDictModel {
  static dictCell: Record<string, CellData | undefined> = {};
}
