export class EscortWinType {
  static readonly Escort_Wnd = 1;
  static readonly Escort_Tips_Wnd = 2;
  static readonly EscortInfo_Wnd = 3;
  static readonly Escort_Tips_Intro = 1;
  static readonly Escort_Tips_BeRob = 2;
  static readonly Escort_Tips_Rob_Result = 3;
  static readonly Escort_Tips_Escort_Result = 4;
}
