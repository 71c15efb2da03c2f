export class TownWinType {
  static readonly TOWN_SCENE = 1;
  static readonly GODEVILGENERALWND = 2;
  static readonly Temple_Scene = 3;
  static readonly NewTown_Scene = 4;
  static readonly MixStone_Wnd = 5;
  static readonly MixStoneSelect_Wnd = 6;
  static readonly SkillMake_Wnd = 7;
  static readonly MakeSelect_Wnd = 8;
  static readonly PetMake_Wnd = 9;
  static readonly SecretMake_Wnd = 10;
}
