import { onePerLord } from '../../core/single';

export class JewelTowerDataCache {
  static get instance(): JewelTowerDataCache {
    return onePerLord(this);
  }

  /** The player has started a battle since the window opened. */
  hasClickBtnBattle = false;
  /** The tab: 0 challenge, 1 rewards, 2 ranking. */
  currentOptionType = 0;
}
