import type { DisplayObject } from '../platform/display/DisplayObject';
import { GEventDispatcher, type EventName, type Given } from './GEventDispatcher';

/** Lets a view hear an event of the global bus whenever it is on the stage. To be called once, when the view is made. */
export function listen<E extends EventName>(view: DisplayObject, type: E, handler: (...args: Given<E>) => void): void {
  const start = (): void => GEventDispatcher.instance.addEventListener(type, handler, view);
  const stop = (): void => GEventDispatcher.instance.removeEventListener(type, handler, view);
  // Before the view fills itself, so that it misses no answer.
  view.on('added', start, undefined, 1).on('removed', stop);
  if (view.stage) start();
}
