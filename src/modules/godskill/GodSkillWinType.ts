export class GodSkillWinType {
  static readonly godskillbuy_Wnd = 1;
}
