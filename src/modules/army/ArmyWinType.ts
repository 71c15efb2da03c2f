export class ArmyWinType {
  static readonly CampArmy_Wnd = 1;
  static readonly Army_Scene = 2;
  static readonly Army_Wnd = 3;
}
