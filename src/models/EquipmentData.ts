/** A piece of equipment for generals. */
export class EquipmentData {
  /** 1 weapon, 2 book, 3 grocery, 4 armor, 5 shoes. */
  nKind = 0;
  nStoreArr: number[];

  constructor(
    public nId: number,
    /** Key of the piece's rules. */
    public nType: number,
    /** Durability; a piece at 0 adds nothing until it is repaired. */
    public nEnduring: number,
    public nDurMax: number,
    /** The general who wears it, -1 for none. */
    public nTieGen: number,
    public nLv: number,
    public nForce: number,
    public nWit: number,
    public nPower: number,
    public nCommand: number,
    public nQuick: number,
    /** How often it was mixed or refined. */
    public nCombine: number,
    public nHoleNum: number,
    stones: readonly number[] = [],
    /** 0 in the ordinary slot of its kind, 1 to 5 in those that awakening opens, -1 once taken off. */
    public nPos = 0,
  ) {
    this.nStoreArr = this.initStoneArr(stones);
  }

  /** The three sockets with the stone type in each, -1 for none. */
  initStoneArr(stones: readonly number[]): number[] {
    return [0, 1, 2].map((i) => stones[i] || -1);
  }
}
