import { onePerPage } from '../../core/single';

export class KeyboardDataCache {
  static get instance(): KeyboardDataCache {
    return onePerPage(this);
  }

  /** The player switched to the system's own keyboard; holds for the rest of the run. */
  isSystemKeyboard = false;
  /** How far windows and scenes move up while the on-screen keyboard is shown. The input shown last decides. */
  followKeyBoardDistance = 270;
}
