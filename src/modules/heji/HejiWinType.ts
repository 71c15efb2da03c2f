export class HejiWinType {
  static readonly heji_Wnd = 1;
  static readonly heji_introWnd = 2;
}
