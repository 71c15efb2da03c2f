export class FieldCosnt {
  /** Talismans that watching costs. */
  static readonly acousticNum = 3;

  /** The gold that it costs to fight: the more famous, the more. */
  static joinCost(repute: number): number {
    return repute < 1e8 ? 0.01 * repute + 50_000 : 1_000_000;
  }
}
