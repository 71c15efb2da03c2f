export class JewelTowerDataCache {
  private static _instance?: JewelTowerDataCache;
  static get instance(): JewelTowerDataCache {
    return (this._instance ??= new JewelTowerDataCache());
  }

  /** The player has started a battle since the window opened. */
  hasClickBtnBattle = false;
  /** The tab: 0 challenge, 1 rewards, 2 ranking. */
  currentOptionType = 0;
}
