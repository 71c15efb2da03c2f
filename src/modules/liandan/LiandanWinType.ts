export class LiandanWinType {
  static readonly Liandan_Scene = 1;
  static readonly Liandan_propUseBoxWnd = 2;
}
