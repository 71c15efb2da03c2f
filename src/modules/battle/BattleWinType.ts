export class BattleWinType {
  static readonly Battle_Scene = 1;
  static readonly Battle_Wnd = 2;
  static readonly Battle_RoomScene = 3;
  static readonly Battle_EntranceInfoWnd = 4;
  static readonly Battle_ChooseNpcWnd = 5;
  static readonly Battle_GenWnd = 6;
  static readonly Battle_ShopIntroWnd = 7;
}
