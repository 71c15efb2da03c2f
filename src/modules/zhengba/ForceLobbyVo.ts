/** A room of a city's lobby. */
export class ForceLobbyVo {
  nId = 0;
  strTeamName = '';
  nTeamNum = 0;
}
