export class KeyboardDataCache {
  private static _instance?: KeyboardDataCache;
  static get instance(): KeyboardDataCache {
    return (this._instance ??= new KeyboardDataCache());
  }

  /** How far open windows move up while the keyboard shows. */
  followKeyBoardDistance = 270;
}
