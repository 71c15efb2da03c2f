import { KeyboardDataCache } from '../modules/keyboard/KeyboardDataCache';
import { KeyboardEventType } from '../modules/keyboard/KeyboardEventType';
import type { DisplayObject } from '../platform/display/DisplayObject';
import { GEventDispatcher } from './GEventDispatcher';

/** Keeps a view above the on-screen keyboard from now on; gives back what ends that. */
export function followKeyboard(view: DisplayObject, place: () => void): () => void {
  const bus = GEventDispatcher.instance;
  const up = () => {
    place();
    view.y -= KeyboardDataCache.instance.followKeyBoardDistance;
  };
  bus.addEventListener(KeyboardEventType.MSG_KEYBOARD_SHOW, up, view);
  bus.addEventListener(KeyboardEventType.MSG_KEYBOARD_HIDE, place, view);
  return () => {
    bus.removeEventListener(KeyboardEventType.MSG_KEYBOARD_SHOW, up, view);
    bus.removeEventListener(KeyboardEventType.MSG_KEYBOARD_HIDE, place, view);
  };
}
