/**
 * Numbers the treasure window for the mediator that binds it.
 */
export class TreasureWinType {
  static readonly Treasure_Wnd = 1;
}
