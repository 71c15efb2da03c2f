export class CityWinType {
  static readonly City_Wnd = 1;
}
