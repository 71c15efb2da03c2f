import type { DisplayObject } from '../../platform/display/DisplayObject';
import type { TouchPoint } from '../../platform/display/events';
import { Button } from '../../platform/controls/Button';
import { MouseUtils } from '../utils/MouseUtils';
import { followLongTouch } from './longTouch';
import { TipsManager, type TipClass } from './TipsManager';

interface TipsInfo {
  tips: unknown;
  tipClass: TipClass;
}

const OFFSET = 5;

/** Gives any display object a tip, which shows while the pointer rests on it. */
export class TipsUtils {
  private static targetMap = new WeakMap<DisplayObject, TipsInfo>();

  /** Registering an object again changes what its tip says. */
  static registerTips<D>(target: DisplayObject, tips: D | null | undefined, tipClass: TipClass<D>): void {
    if (tips == null) return;
    if (!this.targetMap.has(target)) {
      // Without it the pointer passes through. A button sees to that itself.
      if (!(target instanceof Button)) target.touchEnabled = true;
      MouseUtils.registEvent(target, 'over', this.moveTips, this);
    }
    this.targetMap.set(target, { tips, tipClass });
  }

  /** Changes what the tip of a registered object will say; one that is on the screen stays as it is. */
  static updateTipsData<D>(target: DisplayObject, tips: D, tipClass: TipClass<D>): void {
    if (this.targetMap.has(target)) this.targetMap.set(target, { tips, tipClass });
  }

  /** A tip that is on the screen goes when the pointer does. */
  static unRegisterTips(target: DisplayObject): void {
    if (this.targetMap.delete(target)) MouseUtils.removeAllEvent(target, this);
  }

  static moveTips(over: TouchPoint): void {
    // Of objects within each other, the innermost explains itself.
    let nearest: DisplayObject | null = over.target;
    while (nearest && !this.targetMap.has(nearest)) nearest = nearest.parent;
    if (nearest === over.currentTarget) this.showTips(over.currentTarget, over);
  }

  /** To be put on a registered object's "begin": its tip comes when the touch lasts a second. */
  static onTouchBegin(begin: TouchPoint): void {
    followLongTouch(begin, (target) => this.showTips(target, begin));
  }

  private static showTips(target: DisplayObject, { stageX, stageY }: TouchPoint): void {
    const info = this.targetMap.get(target);
    const { x, y } = target.globalToLocal(stageX, stageY);
    if (info) TipsManager.showTips(target, info.tips, info.tipClass, x, y, OFFSET, OFFSET);
  }
}
