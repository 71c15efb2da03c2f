/** What the god-skill shop has in stock of an item. */
export class GodSkillBuyStockVo {
  nType = 0;
  nStockNum = 0;

  update(entry: { nStockProp: number; nStockNum: number }): void {
    this.nType = entry.nStockProp;
    this.nStockNum = entry.nStockNum;
  }
}
