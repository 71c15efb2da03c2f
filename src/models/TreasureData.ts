/** One of the treasures that the bag has a place for, held or not. */
export class TreasureData {
  bTreasure = false;
  /** 0 not lost, else the kind of loss plus 1. */
  nStoled = 0;
  num?: number;
  /** The lock's level. */
  bLock?: number;
  strThief?: string;
  strPos?: string;

  constructor(public nType: number) {}
}
