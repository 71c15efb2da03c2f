export class EarlyMorningWinType {
  static readonly earlymorning_Wnd = 1;
  static readonly earlymorning_autowar_Wnd = 2;
}
