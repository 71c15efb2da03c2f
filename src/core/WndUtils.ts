import { GlobalMessage } from './GlobalMessage';
import { LayerManager } from './LayerManager';
import { UIEventDispatcher } from './UIEventDispatcher';
import { UIParam, UIParamEvent, type Handed, type WinType } from './UIParam';
import type { WindowBase } from './WindowBase';
import { WindowManager, type ViewClass } from './WindowManager';

/** Asks for windows by a module's open event and a type of its window table, and closes them. */
export class WndUtils {
  static openByEvent<W extends WinType>(eventName: string, winType: W, ...[data, options]: Handed<W>): void {
    this.ask(eventName, new UIParam(winType, data, options));
  }

  static closeByEvent(eventName: string, winType: number): void {
    this.ask(eventName, new UIParam(winType, undefined, { showType: UIParam.CLOSE }));
  }

  /** Closes the window if it is open, opens it otherwise. */
  static autoSwitchByEvent<W extends WinType>(eventName: string, winType: W, ...[data, options]: Handed<W>): void {
    this.ask(eventName, new UIParam(winType, data, { ...options, showType: UIParam.AUTO }));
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
