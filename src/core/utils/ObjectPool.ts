import { onePerPage } from '../single';

type Class<T> = new (...args: any[]) => T;

/** Keeps objects that are no longer used, to hand them out again. */
export class ObjectPool {
  static get instance(): ObjectPool {
    return onePerPage(this);
  }

  private idle = new Map<unknown, Set<object>>();

  /** The object returned last, or a new one. With arguments it is always a new one. */
  getOne<T extends object>(type: Class<T>, ...args: unknown[]): T {
    const objects = this.idle.get(type);
    const last = args.length ? undefined : ([...(objects ?? [])].at(-1) as T | undefined);
    if (!last) return new type(...args);
    objects!.delete(last);
    return last;
  }

  /** Takes an object back and calls the `dispose` that was set on it, if any. Taking it back twice changes nothing. What is no object is refused. */
  destory(object: unknown): boolean {
    if (typeof object !== 'object' || !object) return false;
    const objects = this.idle.get(object.constructor) ?? new Set();
    if (objects.has(object)) return true;
    this.idle.set(object.constructor, objects.add(object));
    if (Object.hasOwn(object, 'dispose')) (object as { dispose: () => void }).dispose();
    return true;
  }
}
