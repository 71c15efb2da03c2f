export class JewelWinType {
  static readonly Jewel_Wnd = 1;
}
