/** A unique skill. */
export class UniqueData {
  constructor(
    public nId: number,
    /** The general it is tied to, 0 while it is held as an item. */
    public nTieGen: number,
    public nType: number,
    public nLv: number,
  ) {}
}
