export class InsideWinType {
  static readonly BuildingList_Wnd = 1;
  static readonly BuildingBaseInfo_Wnd = 2;
  static readonly Inside_BuildingConditionWnd = 3;
  static readonly WineBarTenCost_Wnd = 4;
}
