export class EquipWinType {
  static readonly EquipmentInfo_Wnd = 1;
  static readonly EquipmentDivision_Wnd = 2;
}
