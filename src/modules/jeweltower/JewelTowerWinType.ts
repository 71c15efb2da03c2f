export class JewelTowerWinType {
  static readonly Jewel_Tower_Wnd = 1;
  static readonly Jewel_Tower_Sweep_Wnd = 2;
}
