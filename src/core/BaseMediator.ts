import type { Guards } from '../net/messages';
import { getClassByName } from '../platform/registry';
import { GEventDispatcher, type EventName, type Given } from './GEventDispatcher';
import { GlobalMessage } from './GlobalMessage';
import { ModulePreloadManager } from './ModulePreloadManager';
import { onePerPage } from './single';
import { UIEventDispatcher } from './UIEventDispatcher';
import { UIParam, type UIParamEvent } from './UIParam';
import type { WindowBase } from './WindowBase';
import { WndOpenUtils } from './WndOpenUtils';
import { WndUtils } from './WndUtils';
import { WindowManager, type ViewClass } from './WindowManager';

/** The window types of a module with the classes of their views. */
export type ViewTable = Readonly<Record<number, string>>;

/**
 * A module's switchboard: it opens the module's views when asked on the UI bus, and has a say in the module's requests.
 * It lives for the whole run.
 */
export class BaseMediator {
  static get instance(): BaseMediator {
    return onePerPage(this);
  }

  /** Who has a say in a request, by the message's name. */
  static readonly guards: Guards = {};

  /** What each open event can open. */
  readonly views = new Map<string, ViewTable>();
  private instances = new Map<string, WindowBase>();

  /** Starts listening; called once. */
  init(): void {
    for (const event of this.views.keys()) UIEventDispatcher.instance.addEventListener(event, this.onOpen, this);
    this.addEvents();
  }

  protected addEvents(): void {}
  protected removeEvents(): void {}

  destroy(): void {
    for (const event of this.views.keys()) UIEventDispatcher.instance.removeEventListener(event, this.onOpen, this);
    this.removeEvents();
  }

  /** Another lord plays now. What he does not see at this moment he gets anew. */
  clearCacheData(): void {
    for (const [name, view] of this.instances) {
      if (view.stage && view.visible) continue;
      this.instances.delete(name);
      WindowManager.instance.forget(view);
    }
  }

  /**
   * Says which views an open event opens, and which resource groups come first. Called in the constructor, and again
   * by a module that has given its resources back.
   */
  protected bind(event: string, views: ViewTable, groups: string | readonly string[] = [], spinner = true): void {
    this.views.set(event, views);
    ModulePreloadManager.instance.bind(event, [groups].flat(), Object.values(views), spinner, () => this.onAssetsLoadComplete());
  }

  protected onAssetsLoadComplete(): void {}

  /**
   * Has a say in requests before they leave: one goes out only if its guard answers true. What he changes in the values
   * goes along, and whoever has to ask the player first calls `go` when he agrees.
   */
  protected check(guards: Guards): void {
    Object.assign(BaseMediator.guards, guards);
  }

  protected listen<E extends EventName>(type: E, handler: (...args: Given<E>) => void, owner: unknown = this): void {
    GEventDispatcher.instance.addEventListener(type, handler, owner);
  }

  /** The class of the view that is asked for. */
  protected viewOf(e: UIParamEvent): string | undefined {
    return this.views.get(e.type)?.[e.param.winType];
  }

  protected onOpen(e: UIParamEvent): void {
    const name = this.viewOf(e);
    const view = name ? getClassByName<WindowBase>(name) : undefined;
    if (!name || !view) {
      if (e.param.showType !== UIParam.CLOSE) GlobalMessage.getInstance().showNotOpen();
      return;
    }
    const shown = this.openWindow(this.instances.get(name), view, e.param);
    if (shown) this.instances.set(name, shown);
  }

  /** The view of a class, once it has been opened. */
  protected getView<T extends WindowBase>(name: string): T | undefined {
    return this.instances.get(name) as T | undefined;
  }

  protected openWindow(instance: WindowBase | undefined, view: ViewClass, param: UIParam): WindowBase | undefined {
    const open = !!instance?.parent && instance.visible;
    if (param.showType === UIParam.CLOSE || (param.showType === UIParam.AUTO && open)) {
      if (instance) WndUtils.closeWnd(instance);
      return instance;
    }
    const target = instance ?? new view();
    if (target.isScene) return WndOpenUtils.showScene(target, param.injectData, param);
    return WndOpenUtils.showWindow(target, param.injectData, param);
  }
}
