export class FieldWinType {
  static readonly Field_Scene = 1;
  static readonly Field_RankWnd = 2;
}
