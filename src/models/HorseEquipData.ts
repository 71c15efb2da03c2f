/** A piece of equipment for horses. */
export class HorseEquipData {
  /** 1 weapon, 2 book, 3 grocery, 4 armor, 5 shoes. */
  nKind = 0;
  nStoreArr: number[];

  constructor(
    public nId: number,
    /** Key of the piece's rules. */
    public nType: number,
    public nLv: number,
    /** Durability; a piece at 0 adds nothing until it is repaired. */
    public nEnduring: number,
    public nDurMax: number,
    /** The horse that carries it, -1 for none. */
    public nTieHorse: number,
    /** What it adds to the stat of its kind, its stones included. */
    public nAdd: number,
    /** How often it was refined. */
    public nCombine: number,
    public nHoleNum: number,
    stones: readonly number[] = [],
  ) {
    this.nStoreArr = [0, 1, 2].map((i) => stones[i] ?? -1);
  }
}
