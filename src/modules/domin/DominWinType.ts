export class DominWinType {
  static readonly Domin_Scene = 1;
  static readonly Domin_GridWnd = 2;
  static readonly Domin_FlagSettingWnd = 3;
  static readonly Domin_MyCityWnd = 4;
  static readonly Domin_GenSoulWnd = 5;
  static readonly Domin_NpcAlertWnd = 6;
  static readonly Domin_GiveUpWnd = 7;
  static readonly Domin_DragonWnd = 8;
}
