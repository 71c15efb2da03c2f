import type { WinType } from '../../core/UIParam';
import type { BuildingConditionWnd } from './views/BuildingConditionWnd';
import type { BuildingListWnd } from './views/BuildingListWnd';
import type { BuildingBaseInfoWnd } from './views/BuildingBaseInfoWnd';

export class InsideWinType {
  static readonly BuildingList_Wnd: WinType<BuildingListWnd> = 1;
  static readonly BuildingBaseInfo_Wnd: WinType<BuildingBaseInfoWnd> = 2;
  static readonly Inside_BuildingConditionWnd: WinType<BuildingConditionWnd> = 3;
  static readonly WineBarTenCost_Wnd = 4;
}
