import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import { StageManager } from '../../core/StageManager';
import type { TouchPoint } from '../../platform/display/events';
import { getTimer } from '../../platform/frames';
import { AnchorPointPosType } from './AnchorPointPosType';
import { BitmapMovie } from './BitmapMovie';

/** Milliseconds between the ripples of one movement. */
const GAP = 50;

/** Ripples that follow the player's finger over the whole stage. */
export class TouchEffer {
  private static _lastTouchTime = 0;
  private static readonly _effPool: BitmapMovie[] = [];

  /** Once is enough: it stays for the whole run. */
  static show(): void {
    StageManager.instance.stage.on('move', this.onMove, this).on('end', this.showOneEff, this);
  }

  private static onMove(e: TouchPoint): void {
    if (getTimer() - this._lastTouchTime >= GAP) this.showOneEff(e);
  }

  private static showOneEff({ stageX, stageY }: TouchPoint): void {
    this._lastTouchTime = getTimer();
    const ripple = this._effPool.pop() ?? this.make();
    ripple.x = stageX;
    ripple.y = stageY;
    LayerManager.instance.getLayer(LayerType.TOUCH_EFF).addChild(ripple);
    ripple.gotoAndPlay(1);
  }

  private static make(): BitmapMovie {
    const ripple = new BitmapMovie('animation_toucheff', 8, AnchorPointPosType.CENTER);
    ripple.setLoopCount(1, () => {
      ripple.removeFromParent();
      this._effPool.push(ripple);
    });
    return ripple;
  }
}
