/** What the temple of gods and demons is doing. */
export class GodEvilManager {
  private static _instance?: GodEvilManager;
  static get instance(): GodEvilManager {
    return (this._instance ??= new GodEvilManager());
  }

  /** The level that the player is fighting, -1 for none. */
  curGodEvilLv = -1;
}
