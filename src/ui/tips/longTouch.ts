import type { DisplayObject } from '../../platform/display/DisplayObject';
import type { TouchPoint, UIEvents } from '../../platform/display/events';
import { DispatchedEvent } from '../../platform/EventDispatcher';
import { Tween } from '../../platform/tween';

/** Announced by what was touched, up to the stage: whether the touch lasted long enough for a tip. */
export const TOUCH_WITH_TIME = 'touch_with_time';
const KEEP_TIME_LIMIT = 1;
const ENDS: readonly (keyof UIEvents)[] = ['end', 'cancel', 'releaseOutside'];

/** Follows the touch that has just begun, and calls `held` when it has lasted a second. */
export function followLongTouch(begin: TouchPoint, held: (target: DisplayObject) => void): void {
  const target = begin.currentTarget as DisplayObject;
  const check = {};
  const end = (long: boolean): void => {
    Tween.kill(check);
    for (const type of ENDS) target.off(type, release);
    target.dispatch(new DispatchedEvent(TOUCH_WITH_TIME, long, true));
  };
  const release = (): void => end(false);
  for (const type of ENDS) target.on(type, release);
  Tween.call(
    KEEP_TIME_LIMIT,
    () => {
      if (target.stage) held(target);
      end(true);
    },
    check,
  );
}
