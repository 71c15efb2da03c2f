export class LoginDataCache {
  private static _instance?: LoginDataCache;
  static get instance(): LoginDataCache {
    return (this._instance ??= new LoginDataCache());
  }

  /** Account names are remembered. */
  isCheckBoxUserSelect = true;
  /** Passwords are remembered as well. */
  isCheckBoxPassSelect = false;
  /** A login that the player asked for is under way; a second one waits for its result. */
  isClickLoginBtn = false;
}
