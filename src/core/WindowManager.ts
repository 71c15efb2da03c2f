import type { DisplayObject } from '../platform/display/DisplayObject';
import { keys } from '../platform/display/keys';
import { hand } from '../platform/hand';
import { BaseTips } from './BaseTips';
import { fadeOut } from './fadeOut';
import { LayerManager } from './LayerManager';
import { LayerType } from './LayerType';
import { OverLayer } from './OverLayer';
import { onePerPage } from './single';
import type { ViewOptions } from './UIParam';
import type { WindowBase } from './WindowBase';

export type ViewClass<T extends WindowBase = WindowBase> = new () => T;

/** Knows every open window and scene, keeps their order, and lays the veil beneath the top-most modal one. */
export class WindowManager {
  static get instance(): WindowManager {
    return onePerPage(this);
  }

  /** Open views by their class. */
  private _typeToInstset = new Map<unknown, readonly WindowBase[]>();
  /** Open windows and scenes as they were last shown, the oldest first. */
  private _wndScenceSeqs: WindowBase[] = [];
  private _overlayer?: OverLayer;
  private _overSuspend = false;
  /** The scene that stays until the next one has appeared. */
  currentWaitToCloseScene?: WindowBase;

  get wndLayer(): DisplayObject {
    return LayerManager.instance.getLayer(LayerType.WINDOW);
  }

  get sceLayer(): DisplayObject {
    return LayerManager.instance.getLayer(LayerType.SCENE);
  }

  /** Shows a view; of a class, a new one. */
  show<T extends WindowBase>(target: ViewClass<T> | T, data?: unknown, options: ViewOptions = {}): T {
    const view = typeof target === 'function' ? new target() : target;
    view.show(data, { touchClose: true, ...options });
    return view;
  }

  /** Closes a view; of a class, the first open one. */
  close(target: ViewClass | WindowBase): void {
    const open = this.getWindow(target);
    if (open.length) (typeof target === 'function' ? open[0] : target).close();
  }

  showOrClose(target: ViewClass | WindowBase, data?: unknown, options?: ViewOptions): void {
    if (this.hasWindow(target)) this.close(target);
    else this.show(target, data, options);
  }

  hasWindow(target: ViewClass | WindowBase): boolean {
    const open = this.getWindow(target);
    return typeof target === 'function' ? open.length > 0 : open.includes(target);
  }

  /** The open views of the target's class. */
  getWindow(target: ViewClass | WindowBase): readonly WindowBase[] {
    return this._typeToInstset.get(classOf(target)) ?? [];
  }

  hasDerive(type: ViewClass): boolean {
    return [...this._typeToInstset.values()].some(([first]) => first instanceof type);
  }

  /** Closes every open window, or every open scene. */
  closeAllWindow(scenes = false): void {
    this._overSuspend = true;
    const types = [...this._typeToInstset].filter(([, [first]]) => first.isScene === scenes).map(([type]) => type);
    for (const type of types.reverse()) this.closeByType(type as ViewClass);
    this._overSuspend = false;
    this.updateOverlayer();
  }

  closeByType(type: ViewClass): void {
    for (const view of this.getWindow(type)) view.close();
  }

  /** Closes the newest window but never the oldest view: a window that closes itself closes with this its opener. */
  closePreWindow(): void {
    this._wndScenceSeqs.findLast((view, i) => i > 0 && !view.isScene)?.close();
  }

  getTopWndScence(): WindowBase | undefined {
    return this._wndScenceSeqs.at(-1);
  }

  getActiveWindowCount(): number {
    return this._wndScenceSeqs.length;
  }

  /** What cannot wait stands above all windows, and above a battle. */
  isTopWindow(view: WindowBase): boolean {
    const urgent = LayerManager.instance.getLayer(LayerType.TOP).children.findLast((other) => this.hasWindow(other as WindowBase));
    return (urgent ?? this.wndLayer.children.at(-1)) === view;
  }

  /** Raises a view above the others of its layer. */
  topWindow(view: WindowBase): void {
    view.parent?.addChild(view);
    this.updateOverlayer();
  }

  setOverlayerColor(color: number, alpha: number): void {
    (this._overlayer ??= new OverLayer()).setColor(color, alpha);
  }

  // --- called by the views themselves

  showWindow(view: WindowBase): void {
    const open = this.getWindow(view);
    if (!open.includes(view)) this._typeToInstset.set(classOf(view), [...open, view]);
    const known = this._wndScenceSeqs.includes(view);
    this.reduceWindowRC(view);
    this._wndScenceSeqs.push(view);
    // What explains something behind it would lie on it.
    for (const tips of [...LayerManager.instance.getLayer(LayerType.POPUP).children]) if (tips instanceof BaseTips) tips.hide();
    // A scene keeps its place: the one above it leaves when it appears.
    if (!known || !view.isScene) LayerManager.instance.getLayer(view.layer).addChild(view);
    this.updateOverlayer();
    // Without a veil it may also come by itself, such as what somebody calls out.
    if (keys.lead && !known && !view.modal && !hand.rests) (this._overlayer ??= new OverLayer()).admit(view);
  }

  reduceWindowRC(view: WindowBase): void {
    this._wndScenceSeqs = this._wndScenceSeqs.filter((v) => v !== view);
  }

  /** The view leaves, also one that was kept hidden. */
  forget(view: WindowBase): void {
    this.reduceWindowRC(view);
    this.closeWindow(view);
  }

  closeWindow(view: WindowBase): void {
    const rest = this.getWindow(view).filter((v) => v !== view);
    if (rest.length) this._typeToInstset.set(classOf(view), rest);
    else this._typeToInstset.delete(classOf(view));
    if (view.isScene) view.removeFromParent();
    else fadeOut(view);
    this.updateOverlayer();
  }

  /** The veil lies beneath the top-most modal view. A battle hides all that lies below it. */
  updateOverlayer(): void {
    if (this._overSuspend) return;
    const modal = (layer: string) => LayerManager.instance.getLayer(layer).children.findLast((view) => (view as WindowBase).modal && view.visible);
    const battle = modal(LayerType.FIGHT_REPORT);
    const top = modal(LayerType.TOP) ?? battle ?? modal(LayerType.WINDOW) ?? modal(LayerType.SCENE);
    if (top || this._overlayer) (this._overlayer ??= new OverLayer()).cover(top, top === battle);
  }
}

const classOf = (target: ViewClass | WindowBase): unknown => (typeof target === 'function' ? target : target.constructor);
