export class PetWinType {
  static readonly Pet_Wnd = 1;
  static readonly Pet_Pot_Wnd = 2;
}
