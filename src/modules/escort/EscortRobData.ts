/** A robbery of the player's own cart. */
export class EscortRobData {
  /** The player has seen it. */
  readed = false;
  /** The robber. */
  name = '';
  resNum = 0;
  /** The item that was lost, 0 for none. */
  prop = 0;
}
