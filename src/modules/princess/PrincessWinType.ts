export class PrincessWinType {
  static readonly Princess_Scene = 1;
  static readonly PrincessJewel_Wnd = 2;
  static readonly PrincessJewelBuy_Wnd = 3;
  static readonly PrincessMaster_Wnd = 4;
  static readonly PrincessChild_Wnd = 5;
  static readonly Princess_BookScene = 6;
}
