/** A room of the lobby. */
export class PvpLobbyVo {
  nId = 0;
  /** The player who opened it. */
  strName = '';
  nTeam1 = 0;
  nTeam2 = 0;
  /** How many players each team takes. */
  nLimit = 0;
}
