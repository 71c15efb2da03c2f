export class VeinWinType {
  static readonly Vein_Wnd = 1;
  static readonly VeinOperate_Wnd = 2;
}
