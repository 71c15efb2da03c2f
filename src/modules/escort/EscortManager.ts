/** What the player has not seen yet of his own convoy. */
export class EscortManager {
  /** It arrived, or was robbed. */
  static isUnDisposed = false;
}
