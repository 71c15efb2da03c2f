export class GodpetWinType {
  static readonly godpet_Wnd = 1;
  static readonly godhorse_Wnd = 2;
}
