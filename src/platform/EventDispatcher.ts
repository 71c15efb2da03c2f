import { reportFailure } from './failure';

/** What a listener receives: the event's name, its data and the object that announced it. */
export class DispatchedEvent<D = any> {
  target: any;
  currentTarget: any;
  propagationStopped = false;
  immediatelyStopped = false;
  defaultPrevented = false;

  constructor(readonly type: string, readonly data?: D, readonly bubbles = false) {}

  /** No further object on the way up hears of the event. */
  stopPropagation(): void {
    this.propagationStopped = true;
  }

  /** No further listener at all hears of the event. */
  stopImmediatePropagation(): void {
    this.propagationStopped = this.immediatelyStopped = true;
  }

  preventDefault(): void {
    this.defaultPrevented = true;
  }
}

export type Listener<E = DispatchedEvent> = (event: E) => void;

interface Entry {
  listener: Listener<any>;
  owner: unknown;
  priority: number;
  removed: boolean;
}

/**
 * Announces events by name. Listeners run by priority, then in the order in which they came; one that is added
 * while an event is delivered hears the next one, one that is removed hears nothing any more.
 */
export class EventDispatcher {
  private listeners?: Map<string, Entry[]>;

  /** Registering the same listener and owner for a name again changes nothing. */
  on(type: string, listener: Listener<any>, owner?: unknown, priority = 0): this {
    this.listeners ??= new Map();
    const entries = this.listeners.get(type) ?? [];
    if (entries.some((e) => e.listener === listener && e.owner === owner)) return this;
    const entry = { listener, owner, priority, removed: false };
    const at = entries.findIndex((e) => e.priority < priority);
    this.listeners.set(type, at < 0 ? [...entries, entry] : entries.toSpliced(at, 0, entry));
    return this;
  }

  off(type: string, listener: Listener<any>, owner?: unknown): this {
    const entries = this.listeners?.get(type);
    const entry = entries?.find((e) => e.listener === listener && e.owner === owner);
    if (!entries || !entry) return this;
    entry.removed = true;
    if (entries.length === 1) this.listeners!.delete(type);
    else this.listeners!.set(type, entries.filter((e) => e !== entry));
    return this;
  }

  has(type: string): boolean {
    return !!this.listeners?.has(type);
  }

  /** Delivers the event; answers whether nobody prevented what follows by default. */
  dispatch(event: DispatchedEvent): boolean {
    event.target ??= this;
    this.deliver(event);
    return !event.defaultPrevented;
  }

  /** Announces an event that carries `data`. Costs nothing while nobody listens. */
  emit(type: string, data?: unknown): boolean {
    return !this.has(type) || this.dispatch(new DispatchedEvent(type, data));
  }

  protected deliver(event: DispatchedEvent): void {
    const entries = this.listeners?.get(event.type);
    if (!entries) return;
    event.currentTarget = this;
    for (const entry of entries) {
      if (event.immediatelyStopped) return;
      if (entry.removed) continue;
      try {
        entry.listener.call(entry.owner, event);
      } catch (error) {
        reportFailure(event.type, entry.owner, error);
      }
    }
  }
}
