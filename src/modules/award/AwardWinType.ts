export class AwardWinType {
  static readonly Award_Wnd = 1;
}
