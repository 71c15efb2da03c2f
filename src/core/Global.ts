/** Settings of the build and limits of the game. */
export class Global {
  /** The store that the build is for. It decides which balance of gold counts. */
  static SERVICE_DIR = '';
  static readonly GENERAL_NUM_FOR_ONE_CITY_MAX = 26;
  /** How many of them can be in the battle line; the others rest. */
  static readonly GENERAL_NUM_FOR_ACTION_MAX = 12;
}
