import { KeyboardDataCache } from '../modules/keyboard/KeyboardDataCache';
import { KeyboardEventType } from '../modules/keyboard/KeyboardEventType';
import type { DisplayObject } from '../platform/display/DisplayObject';
import { listen } from './listen';

/** Moves a view up while the on-screen keyboard shows; `place` puts it back. */
export function followKeyboard(view: DisplayObject, place: () => void): void {
  listen(view, KeyboardEventType.MSG_KEYBOARD_HIDE, place);
  listen(view, KeyboardEventType.MSG_KEYBOARD_SHOW, () => {
    place();
    view.y -= KeyboardDataCache.instance.followKeyBoardDistance;
  });
}
