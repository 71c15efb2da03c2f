/** An army on the field of a stage; the player's own is one of them. */
export class PushmapFieldEnemyVo {
  nId = 0;
  strName = '';
  /** Troop type, which chooses the figure. */
  nType = 0;
  nArms = 0;
  isBoss = false;
}
