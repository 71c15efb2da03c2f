import { Logger } from '../platform/Logger';
import { resources } from '../platform/resources';
import { LayerManager } from './LayerManager';
import { LayerType } from './LayerType';
import { ModulePreloadView } from './ModulePreloadView';
import { session } from './session';
import { onePerPage } from './single';
import { UIEventDispatcher } from './UIEventDispatcher';
import { UIParamEvent, type UIParam } from './UIParam';
import { loadViews } from './views';

/** What a module needs before its first window opens, and the requests that wait for it. */
interface Binding {
  event: string;
  groups: readonly string[];
  views: readonly string[];
  spinner: boolean;
  onComplete: () => void;
  held: UIParam[];
  /** How often in a row the script has not come. */
  missed: number;
}

/**
 * Holds back the requests to open a module's windows until the module's script and resources are there, one module at a
 * time, and then delivers them in their order.
 */
export class ModulePreloadManager {
  static get instance(): ModulePreloadManager {
    return onePerPage(this);
  }

  private bindings = new Map<string, Binding>();
  private current?: Binding;
  private waitForLoadList: Binding[] = [];

  bind(event: string, groups: readonly string[], views: readonly string[], spinner: boolean, onComplete: () => void): void {
    this.bindings.set(event, { event, groups, views, spinner, onComplete, held: [], missed: 0 });
    // Before the module's own listener, whenever that comes.
    UIEventDispatcher.instance.addEventListener(event, this.onOpen, this, false, 1);
  }

  /** Brings a module's script and pictures before anybody asks for them. What fails is tried again when somebody does. */
  prepare(event: string): void {
    const { views, groups } = this.bindings.get(event) ?? { views: [], groups: [] };
    loadViews(views).catch(() => {});
    for (const group of groups) void resources.loadAhead(group);
  }

  private onOpen(e: UIParamEvent): void {
    const binding = this.bindings.get(e.type)!;
    e.stopImmediatePropagation();
    binding.held.push(e.param);
    if (this.current === binding) Logger.trace('当前模块正在加载中');
    else if (this.current) this.waitForLoadList = [...new Set([...this.waitForLoadList, binding])];
    else void this.loadAll(binding);
  }

  /** Whoever asked is gone: what waits for its module will not open any more. */
  dropHeld(): void {
    for (const binding of this.bindings.values()) binding.held = [];
  }

  private async loadAll(first: Binding): Promise<void> {
    for (let binding: Binding | undefined = first; binding; binding = this.waitForLoadList.shift()) {
      this.current = binding;
      if (binding.spinner) LayerManager.instance.getLayer(LayerType.TOP).addChild(ModulePreloadView.instance);
      const usable = await this.load(binding);
      this.current = undefined;
      if (usable) this.release(binding);
      else this.giveUp(binding);
    }
    ModulePreloadView.instance.removeFromParent();
  }

  /** Without a picture the module opens with the rest, without its script it cannot. */
  private async load({ groups, views, event }: Binding): Promise<boolean> {
    const script = loadViews(views).then(() => true, (error) => Logger.fatal(`The script of ${event} has failed to load: ${error}`));
    for (const group of groups) {
      if (await resources.loadGroup(group)) Logger.debug(`资源组加载完毕 ${group}`);
    }
    return !!(await script);
  }

  /** The next touch tries again. */
  private giveUp(binding: Binding): void {
    const asked = binding.held.length > 0;
    binding.held = [];
    binding.missed++;
    if (asked) session.current?.missScript(binding.missed > 1);
  }

  private release(binding: Binding): void {
    binding.onComplete();
    // The module may have asked for its resources anew.
    if (this.bindings.get(binding.event) === binding) {
      this.bindings.delete(binding.event);
      UIEventDispatcher.instance.removeEventListener(binding.event, this.onOpen, this);
    }
    for (const param of binding.held) UIEventDispatcher.instance.dispatchEvent(new UIParamEvent(binding.event, param));
  }
}
