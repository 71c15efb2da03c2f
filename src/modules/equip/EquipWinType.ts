import type { WinType } from '../../core/UIParam';
import type { EquipInfoWnd } from './views/EquipInfoWnd';

export class EquipWinType {
  static readonly EquipmentInfo_Wnd: WinType<EquipInfoWnd> = 1;
  static readonly EquipmentDivision_Wnd = 2;
}
