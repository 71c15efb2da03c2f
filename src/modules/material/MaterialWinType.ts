export class MaterialWinType {
  static readonly Material_Wnd = 1;
  static readonly MixEquipSelect_Wnd = 2;
  static readonly MixActivator_Wnd = 3;
  static readonly MixHorseEquipSelect_Wnd = 4;
  static readonly ProduceSelect_Wnd = 5;
  static readonly PropVipUse_Wnd = 6;
}
