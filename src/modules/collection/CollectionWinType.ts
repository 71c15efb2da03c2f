export class CollectionWinType {
  static readonly Collection_Wnd = 1;
  static readonly CollectionMemoEdit_Wnd = 2;
  static readonly Fief_Wnd = 3;
}
