export class PvpWinType {
  static readonly Pvp_LobbyWnd = 1;
  static readonly Pvp_RoomScene = 2;
  static readonly Pvp_EntrancerInfoWnd = 3;
}
