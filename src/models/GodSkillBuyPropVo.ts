/** An item on sale in the god-skill shop. */
export class GodSkillBuyPropVo {
  nType = 0;
  /** 1 while it may be bought. */
  nIsBuy = 0;

  update(entry: { nType: number; nIsBuy: number }): void {
    this.nType = entry.nType;
    this.nIsBuy = entry.nIsBuy;
  }
}
