export class PushmapWinType {
  static readonly Pushmap_Scene = 1;
  static readonly Pushmap_FieldScene = 2;
  static readonly Pushmap_ResultWnd = 3;
  static readonly Pushmap_IntroWnd = 4;
}
