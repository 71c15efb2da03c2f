/** A room of the lobby of one level. */
export class BattleLobbyVo {
  nId = 0;
  /** The player who opened it. */
  strName = '';
  nNum = 0;
  nLimit = 0;
  /** 1 when only his alliance may join. */
  bUnion = 0;
  strUnion = '';
}
