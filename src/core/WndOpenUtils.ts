import { WorldmapEventType } from '../modules/worldmap/WorldmapEventType';
import { WorldmapWinType } from '../modules/worldmap/WorldmapWinType';
import { GEvent } from './GEvent';
import { announce } from './GEventDispatcher';
import { GlobalModel } from './GlobalModel';
import type { ViewOptions } from './UIParam';
import type { WindowBase } from './WindowBase';
import { WindowManager, type ViewClass } from './WindowManager';
import { WndUtils } from './WndUtils';

/** Opens windows, and scenes one after the other with a way back. */
export class WndOpenUtils {
  /** The scenes that can be gone back through, the oldest first. */
  static readonly openSceneStack: WindowBase[] = [];

  static showWindow<T extends WindowBase>(target: ViewClass<T> | T, data?: unknown, options: ViewOptions & { closeOther?: boolean } = {}): T {
    if (options.closeOther) WindowManager.instance.closeAllWindow();
    const view = WindowManager.instance.show(target, data, options);
    announce(GEvent.MSG_RECORD_TIME_STAMP);
    return view;
  }

  /** Switches to another scene. The one before stays on the screen until the new one has appeared. */
  static showScene<T extends WindowBase>(target: ViewClass<T> | T, data?: unknown, options: ViewOptions = {}, noPush = false): T {
    const model = GlobalModel.instance;
    const windows = WindowManager.instance;
    const old = model.theScene as WindowBase | null;
    if (old && old !== target) {
      model.theOldScene = old;
      // Of two switches at once, the scene between them never appears.
      if (windows.currentWaitToCloseScene) windows.close(old);
      else windows.currentWaitToCloseScene = old;
    }
    // It has its place before it is filled: one that finds nothing to show then leads back from there.
    const scene = typeof target === 'function' ? new target() : target;
    model.theScene = scene;
    if (!noPush) this.pushScene(scene);
    windows.show(scene, data, { ...options, touchClose: true });
    announce(GEvent.MSG_NOTIFY_CURRENT_SCENE_CHANGE);
    announce(GEvent.MSG_RECORD_TIME_STAMP);
    return scene;
  }

  static refreshCurrentScene<T extends WindowBase>(target: ViewClass<T> | T, data?: unknown, options?: ViewOptions): T {
    return this.showScene(target, data, options);
  }

  /** Puts a scene on top; if it is on the stack already, those above it leave. */
  static pushScene(scene: WindowBase): void {
    const at = this.openSceneStack.indexOf(scene);
    if (at < 0) this.openSceneStack.push(scene);
    else this.openSceneStack.length = at + 1;
  }

  /** From here on no way leads back to the scenes before. */
  static forgetScenes(): void {
    this.openSceneStack.length = 0;
  }

  static popScene(): WindowBase | undefined {
    this.openSceneStack.pop();
    return this.openSceneStack.at(-1);
  }

  /** Goes back to the scene before the present one; the first of all is the map. */
  static showLastScene(data?: unknown, options?: ViewOptions): void {
    const scene = this.popScene();
    if (scene) this.showScene(scene, data, options, true);
    else this.showMap();
  }

  /** Where a scene has closed and no other has come in its place, the player stands on the map again. */
  static fillScreen(): void {
    if (GlobalModel.instance.hasEnterGame && !WindowManager.instance.sceLayer.children.some((view) => view.visible && (view as WindowBase).isScene)) this.showMap();
  }

  private static showMap(): void {
    WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE);
  }
}
