export class OrderWinType {
  static readonly Order_Wnd = 1;
}
