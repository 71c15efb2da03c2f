import type { DisplayObject } from '../platform/display/DisplayObject';
import { TimerManager } from './TimerManager';

/**
 * Shows what changes with the time: at once and then every second, until `show` answers false or the view leaves the
 * stage. A view has one such clock; the next takes its place.
 */
export function everySecond<V extends DisplayObject>(view: V, show: (this: V) => unknown): void {
  stop.call(view);
  if (show.call(view) === false) return;
  view.on('removed', stop, view);
  TimerManager.instance.doLoop(1000, tick, view, [show]);
}

function tick(this: DisplayObject, show: () => unknown): void {
  if (show.call(this) === false) stop.call(this);
}

function stop(this: DisplayObject): void {
  TimerManager.instance.clearTimer(tick, this);
}
