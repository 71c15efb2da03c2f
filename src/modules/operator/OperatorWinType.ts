export class OperatorWinType {
  static readonly MAIN_OPERATOR = 1;
  static readonly MENU = 2;
  static readonly MAIN_BACKGROUND = 3;
  static readonly ZhengTing_WNd = 4;
}
