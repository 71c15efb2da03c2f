import { reportFailure } from '../platform/failure';
import { onePerPage } from './single';

/** The name of an announcement, together with what its listeners are given. */
export type EventName<A extends any[] = any[]> = string & { readonly given?: A };
export type Given<E> = E extends { readonly given?: infer A extends any[] } ? A : any[];
/** The name under which others notice a request. Only `ask` announces it, for it is sent as well. */
export type Notice<A extends any[] = any[]> = EventName<A> & { readonly asked: true };
type Told<E> = E extends { readonly asked: true } ? [never] : Given<E>;

interface Handler {
  eventType: string;
  callBackFun: (...args: any[]) => void;
  thisObj: unknown;
  removed: boolean;
}

/**
 * The bus on which the whole client announces requests, replies and changes by name. Listeners run at once, in the
 * order in which they came; one added during an announcement hears the next, one removed hears nothing more.
 */
export class GEventDispatcher {
  static get instance(): GEventDispatcher {
    return onePerPage(this);
  }

  private _listenersDic = new Map<string, Handler[]>();
  private _thisObjToHandlersDic = new Map<unknown, Handler[]>();

  addEventListener<E extends EventName>(type: E, callBackFun: (...args: Given<E>) => void, thisObj: unknown): void {
    if (this.hasEventListener(type, callBackFun, thisObj)) return;
    const handler: Handler = { eventType: type, callBackFun, thisObj, removed: false };
    this._listenersDic.set(type, [...(this._listenersDic.get(type) ?? []), handler]);
    const own = this._thisObjToHandlersDic.get(thisObj);
    if (own) own.push(handler);
    else this._thisObjToHandlersDic.set(thisObj, [handler]);
  }

  dispatchEvent<E extends EventName>(type: E, ...args: Told<E>): void {
    for (const handler of this._listenersDic.get(type) ?? []) {
      if (handler.removed) continue;
      try {
        handler.callBackFun.apply(handler.thisObj, args);
      } catch (error) {
        reportFailure(type, handler.thisObj, error);
      }
    }
  }

  removeEventListener<E extends EventName>(type: E, callBackFun: (...args: Given<E>) => void, thisObj: unknown): void {
    const handler = this.find(type, callBackFun, thisObj);
    if (handler) this.remove(handler);
  }

  removeAllEventListeners(type: string): void {
    for (const handler of this._listenersDic.get(type) ?? []) this.remove(handler);
  }

  hasEventListener<E extends EventName>(type: E, callBackFun: (...args: Given<E>) => void, thisObj: unknown): boolean {
    return !!this.find(type, callBackFun, thisObj);
  }

  hasTypeEventListener(type: string): boolean {
    return this._listenersDic.has(type);
  }

  private find(type: string, callBackFun: unknown, thisObj: unknown): Handler | undefined {
    return this._thisObjToHandlersDic.get(thisObj)?.find((h) => h.eventType === type && h.callBackFun === callBackFun);
  }

  private remove(handler: Handler): void {
    handler.removed = true;
    drop(this._listenersDic, handler.eventType, handler);
    drop(this._thisObjToHandlersDic, handler.thisObj, handler);
  }
}

/** Tells the whole client of something by its name. */
export function announce<E extends EventName>(type: E, ...args: Told<E>): void {
  GEventDispatcher.instance.dispatchEvent(type, ...args);
}

function drop<K>(lists: Map<K, Handler[]>, key: K, handler: Handler): void {
  const rest = lists.get(key)!.filter((h) => h !== handler);
  if (rest.length) lists.set(key, rest);
  else lists.delete(key);
}
