import type { DisplayObject } from '../platform/display/DisplayObject';
import { GEvent } from './GEvent';
import { announce } from './GEventDispatcher';
import { GlobalModel } from './GlobalModel';
import { followKeyboard } from './keyboard';
import { StageManager } from './StageManager';
import { WindowBase } from './WindowBase';
import { WindowManager } from './WindowManager';
import { WndOpenUtils } from './WndOpenUtils';

/** A view that fills the screen: the map, the city, a battle. */
export class Scene<D = undefined> extends WindowBase<D> {
  protected static override readonly css: string = 'd t c scene';
  /** The part that Escape and a phone's Back touch. The skin names it, unless it would cost the player something. */
  wayOut = '';

  constructor() {
    super();
    followKeyboard(this, () => this.$onResize());
    this.listen(GEvent.MSG_RECONNECT_COMPLETE, () => GlobalModel.instance.theScene === this && this.comeBack());
  }

  override get isScene(): boolean {
    return true;
  }

  override close(...args: unknown[]): void {
    super.close(...args);
    const model = GlobalModel.instance;
    if (model.theScene === this) model.theScene = model.theOldScene;
    announce(GEvent.MSG_NOTIFY_CURRENT_SCENE_CHANGE);
    queueMicrotask(() => WndOpenUtils.fillScreen());
  }

  override stepBack(): boolean {
    if (!this.wayOut) return false;
    const button = this.partNamed<DisplayObject>(this.wayOut).element;
    const { x, y, width, height } = button.getBoundingClientRect();
    const isInReach = button.contains(document.elementFromPoint(x + width / 2, y + height / 2));
    if (isInReach) button.click();
    return isInReach;
  }

  /** The game has been entered anew after a lost connection, and this scene still stands: it asks for all that it shows. */
  protected comeBack(): void {
    this.refresh();
  }

  /** The scene before this one stays until this one can be seen. */
  protected override appear(): void {
    const before = WindowManager.instance.currentWaitToCloseScene;
    WindowManager.instance.currentWaitToCloseScene = undefined;
    if (before && before !== this) WindowManager.instance.close(before);
    super.appear();
  }

  /** Scenes fill the stage, as the bars around them do. */
  protected override $onResize(): void {
    this.clipped = true;
    this.width = StageManager.instance.stageWidth;
    this.height = StageManager.instance.stageHeight;
    super.$onResize();
  }

  override adjustPosition(xOffset = 0, yOffset = 0): void {
    this.x = Math.round((StageManager.instance.stageWidth - this.width) / 2) + xOffset;
    this.y = yOffset;
  }
}
