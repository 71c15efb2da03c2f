export class BuildWinType {
  static readonly Build_Scene = 1;
  static readonly OffLine_AwardWnd = 2;
}
