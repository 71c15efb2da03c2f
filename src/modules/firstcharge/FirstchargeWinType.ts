export class FirstchargeWinType {
  static readonly fistcharge_Wnd = 1;
}
