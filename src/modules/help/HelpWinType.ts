export class HelpWinType {
  static readonly Help_Wnd = 1;
  static readonly Sprite_Wnd = 2;
}
