import { onePerPage } from '../../core/single';

export class LoginDataCache {
  static get instance(): LoginDataCache {
    return onePerPage(this);
  }

  /** Account names are remembered. */
  isCheckBoxUserSelect = true;
  /** Passwords are remembered as well. */
  isCheckBoxPassSelect = false;
  /** A login that the player asked for is under way; a second one waits for its result. */
  isClickLoginBtn = false;
}
