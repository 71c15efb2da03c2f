import type { EventDispatcher, Listener } from '../../platform/EventDispatcher';

interface Registration {
  event: string;
  func: Listener<any>;
  owner: unknown;
}

/** Remembers the pointer handlers that a view puts on an object, so that it can take them all off at once. */
export class MouseUtils {
  private static registrations = new WeakMap<EventDispatcher, Registration[]>();

  static registEvent(target: EventDispatcher, event: string, func: Listener<any>, owner: unknown): void {
    target.on(event, func, owner);
    this.registrations.set(target, [...(this.registrations.get(target) ?? []), { event, func, owner }]);
  }

  static removeEvent(target: EventDispatcher, event: string, func: Listener<any>, owner: unknown): void {
    this.remove(target, (r) => r.event === event && r.func === func && r.owner === owner);
  }

  static removeAllEvent(target: EventDispatcher, owner: unknown): void {
    this.remove(target, (r) => r.owner === owner);
  }

  private static remove(target: EventDispatcher, which: (registration: Registration) => boolean): void {
    const all = this.registrations.get(target) ?? [];
    for (const { event, func, owner } of all.filter(which)) target.off(event, func, owner);
    this.registrations.set(target, all.filter((r) => !which(r)));
  }
}
