/** A city of the faction contest. */
export class ForceCityVo {
  /** The city's number. */
  nLv = 0;
  /** Above 0 when an alliance holds it. */
  nState = 0;
  /** How many alliances fought for it today. */
  nWar = 0;
  sWarName: string[] = [];
  /** 1 while it burns. */
  bWaitting = 0;
  /** The alliance that holds it. */
  strUnion = '';
  nColor = 0;
  /** Above 0 when the player's reserved army stands there. */
  nOrder = 0;
  /** Today's purchase in its market is done. */
  bShopBuy = false;
}
