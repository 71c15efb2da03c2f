export class PropWinType {
  static readonly Prop_Wnd = 1;
  static readonly SpeedUp_Wnd = 2;
  static readonly PropOpen_Wnd = 3;
  static readonly SpeedUpConfirm_Wnd = 5;
  static readonly EquipSelect_Wnd = 6;
  static readonly EquipInlay_Wnd = 7;
  static readonly StoneSelect_Wnd = 8;
  static readonly PropConsume_Wnd = 9;
  static readonly Inspire_Wnd = 10;
  static readonly PropInfo_Wnd = 11;
  static readonly GeneralEquipInfo_Wnd = 12;
  static readonly HorseEquipInfo_Wnd = 13;
  static readonly PropMailBox_Wnd = 14;
  static readonly PropEquipOperate_Wnd = 15;
  static readonly Prop_TreasureOperate_Wnd = 16;
  static readonly Prop_GiftBagWnd = 17;
  static readonly UniqueInfo_Wnd = 18;
  static readonly SkillInfo_Wnd = 19;
  static readonly Prop_HorseInfoWnd = 20;
}
