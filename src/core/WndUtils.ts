import { GlobalMessage } from './GlobalMessage';
import { LayerManager } from './LayerManager';
import { UIEventDispatcher } from './UIEventDispatcher';
import { UIParam, UIParamEvent } from './UIParam';
import type { WindowBase } from './WindowBase';
import { WindowManager, type ViewClass } from './WindowManager';

/** Asks for windows by a module's open event and a type of its window table, and closes them. */
export class WndUtils {
  static openByEvent(eventName: string, winType: number, injectData?: unknown, options?: Partial<UIParam>): void {
    this.ask(eventName, new UIParam(winType, injectData, options));
  }

  static closeByEvent(eventName: string, winType: number): void {
    this.ask(eventName, new UIParam(winType, undefined, { showType: UIParam.CLOSE }));
  }

  /** Closes the window if it is open, opens it otherwise. */
  static autoSwitchByEvent(eventName: string, winType: number, injectData?: unknown, options?: Partial<UIParam>): void {
    this.ask(eventName, new UIParam(winType, injectData, { ...options, showType: UIParam.AUTO }));
  }

  private static ask(eventName: string, param: UIParam): void {
    if (!UIEventDispatcher.instance.hasEventListener(eventName)) GlobalMessage.getInstance().showNotOpen();
    UIEventDispatcher.instance.dispatchEvent(new UIParamEvent(eventName, param));
  }

  static closeWnd(target: ViewClass | WindowBase): void {
    WindowManager.instance.close(target);
  }

  static closeAllWindow(): void {
    WindowManager.instance.closeAllWindow();
  }

  static closeAllScene(): void {
    WindowManager.instance.closeAllWindow(true);
  }

  static closePreWndow(): void {
    WindowManager.instance.closePreWindow();
  }

  static hasWindow(target: ViewClass | WindowBase): boolean {
    return WindowManager.instance.hasWindow(target);
  }

  static isTopWindow(view: WindowBase): boolean {
    return WindowManager.instance.isTopWindow(view);
  }

  static showOrHideLayers(visible: boolean, names: string[]): void {
    for (const name of names) LayerManager.instance.getLayer(name).visible = visible;
  }
}
