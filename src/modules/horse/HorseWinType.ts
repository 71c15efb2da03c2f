export class HorseWinType {
  static readonly Horse_Scene = 1;
  static readonly Horse_Wnd = 2;
  static readonly Horse_Match_Wnd = 3;
  static readonly Rename_Wnd = 4;
  static readonly MathGenSelect_Wnd = 5;
  static readonly HorseGhostEquipInfo_Wnd = 6;
}
