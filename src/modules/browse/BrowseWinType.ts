export class BrowseWinType {
  static readonly Browse_Wnd = 1;
}
