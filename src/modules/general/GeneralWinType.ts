export class GeneralWinType {
  static readonly General_Scene = 1;
  static readonly General_Wnd = 2;
  static readonly Rename_Wnd = 3;
  static readonly General_Title_Wnd = 4;
  static readonly GeneralMatch_Wnd = 6;
  static readonly GeneralMatchAtk_Wnd = 7;
  static readonly GeneralHorseInfo_Wnd = 8;
  static readonly GeneralGhostEquipInfo_Wnd = 9;
  static readonly GeneralSkill_Wnd = 10;
  static readonly GeneralUniqueInfo_Wnd = 11;
  static readonly GeneralSkillInfo_Wnd = 12;
  static readonly GeneralGoWarChange_Wnd = 13;
  static readonly GeneralAdvance_Wnd = 14;
  static readonly GeneralAdjutant_Wnd = 15;
  static readonly LordsRelieve_Wnd = 16;
}
