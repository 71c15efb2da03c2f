export class PracticeWinType {
  static readonly Practice_Scene = 1;
  static readonly Practice_PetWnd = 2;
  static readonly Practice_SKillWnd = 3;
}
