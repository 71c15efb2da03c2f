export class EvilWinType {
  static readonly evil_propWnd = 1;
  static readonly evil_equipWnd = 2;
  static readonly evil_EquipUseBox = 3;
}
