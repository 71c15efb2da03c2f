export class GodbeastWinType {
  static readonly godbeast_Wnd = 1;
}
