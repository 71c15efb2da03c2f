export class ZhengbaWinType {
  static readonly Zhengba_LobbyWnd = 1;
  static readonly Zhengba_RoomScene = 2;
  static readonly Zhengba_EntrancerInfoWnd = 3;
  static readonly Zhengba_Scene = 4;
  static readonly Zhengba_EncourageWnd = 5;
}
