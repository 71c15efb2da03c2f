import { EventDispatcher, type DispatchedEvent, type Listener } from '../platform/EventDispatcher';
import { onePerPage } from './single';

/** The bus on which modules ask each other to open windows. A listener can hold an event back from the later ones. */
export class UIEventDispatcher {
  static get instance(): UIEventDispatcher {
    return onePerPage(this);
  }

  private readonly eventDispatcher = new EventDispatcher();

  addEventListener(name: string, listener: Listener<any>, owner?: unknown, _capture = false, priority = 0): void {
    this.eventDispatcher.on(name, listener, owner, priority);
  }

  removeEventListener(name: string, listener: Listener<any>, owner?: unknown, _capture = false): void {
    this.eventDispatcher.off(name, listener, owner);
  }

  dispatchEvent(event: DispatchedEvent): boolean {
    return this.eventDispatcher.dispatch(event);
  }

  hasEventListener(type: string): boolean {
    return this.eventDispatcher.has(type);
  }
}
