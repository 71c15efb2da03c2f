export class UnionWarWinType {
  static readonly UnionWarMap_Scene = 1;
  static readonly UnionWarNpcInfo_Wnd = 2;
  static readonly UnionWarRoom_Scene = 3;
  static readonly UnionWarEntranceInfo_Wnd = 4;
  static readonly UnionWarGen_Wnd = 5;
  static readonly UnionWarNpcChoose_Wnd = 6;
  static readonly UnionWarField_Scene = 7;
  static readonly UnionWarResult_Wnd = 8;
  static readonly HeadChoose_Wnd = 100;
}
