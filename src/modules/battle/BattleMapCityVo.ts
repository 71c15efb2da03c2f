/** A level of the map of battle instances. */
export class BattleMapCityVo {
  nLevel = 0;
  /** Attempts that are left. */
  nCount = 0;
  /** 1 while a battle burns there. */
  nStatus = 0;
  /** Above 0 when the player's reserved army stands there. */
  nOrder = 0;
  /** The picture of its flag, '' for none. */
  flag = '';
}
