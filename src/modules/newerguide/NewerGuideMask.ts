/*
 * Is one mask shared by all steps that want the stage dark. It counts the wishes and shows itself
 * while the count is above 0.
 */
import { LayerManager } from '../../core/LayerManager';
import { LayerType } from '../../core/LayerType';
import { StageManager } from '../../core/StageManager';
import { Rect } from '../../platform/controls/Rect';
import type { TouchPoint } from '../../platform/display/events';
import { TipsManager } from '../../ui/tips/TipsManager';

/** Darkens the stage and takes every touch, as long as anybody wants it. */
export class NewerGuideMask extends Rect {
  private count = 0;

  constructor() {
    super();
    this.left = this.top = this.right = this.bottom = 0;
    this.fillAlpha = 0.5;
    this.touchEnabled = true;
    this.visible = false;
    // At index 0 it lies beneath the arrows and covers in the same layer.
    LayerManager.instance.getLayer(LayerType.GUIDE).addChildAt(this, 0);
    StageManager.instance.stage.on('begin', this.onTouch, this, 9998);
  }

  /** Raised by 1, or lowered by -1. */
  change(by: 1 | -1): void {
    // Raised twice and lowered once, it stays at 1 and visible. It never falls below 0, so a
    // lowering too many does not swallow the next raising.
    this.count = Math.max(0, this.count + by);
    this.visible = this.count > 0;
  }

  dispose(): void {
    // The stage would otherwise go on calling a mask that has been taken away.
    StageManager.instance.stage.off('begin', this.onTouch, this);
    this.removeFromParent();
  }

  private onTouch(touch: TouchPoint): void {
    TipsManager.hideTips();
    touch.preventDefault();
    touch.stopImmediatePropagation();
  }
}
