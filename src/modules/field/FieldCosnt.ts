export class FieldCosnt {
  static readonly mark = 50000;
  static readonly count = 3;
  static readonly sorce = -1000;
  /** Talismans that watching costs. */
  static readonly acousticNum = 3;
}
