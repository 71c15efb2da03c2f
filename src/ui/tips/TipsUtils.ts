import type { DisplayObject } from '../../platform/display/DisplayObject';
import type { TouchPoint } from '../../platform/display/events';
import { Button } from '../../platform/controls/Button';
import { MouseUtils } from '../utils/MouseUtils';
import type * as goodsTips from './goodsTips';
import { followLongTouch } from './longTouch';
import { TipsManager, type TipClass } from './TipsManager';

/** Tips that are fetched when one of them is first needed. */
type TipName = keyof typeof goodsTips;

/** What the pointer learns: the tip, and what it shows. */
export type About = readonly [tip: TipClass | TipName, tips: unknown];

interface TipsInfo {
  tips: unknown;
  tipClass: TipClass | TipName;
}

const OFFSET = 5;

/** Gives any display object a tip, which shows while the pointer rests on it. */
export class TipsUtils {
  private static targetMap = new WeakMap<DisplayObject, TipsInfo>();

  /** Registering an object again changes what its tip says. */
  static registerTips<D>(target: DisplayObject, tips: D | null | undefined, tipClass: TipClass<D> | TipName): void {
    if (tips == null) return;
    if (!this.targetMap.has(target)) {
      // Without it the pointer passes through. A button sees to that itself.
      if (!(target instanceof Button)) target.touchEnabled = true;
      MouseUtils.registEvent(target, 'over', this.moveTips, this);
    }
    this.targetMap.set(target, { tips, tipClass });
  }

  /** Lets a thing explain itself, or its place no longer do so. */
  static explain(target: DisplayObject, about?: About): void {
    if (about) this.registerTips(target, about[1], about[0]);
    else this.unRegisterTips(target);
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
    if (!info) return;
    const { tips, tipClass } = info;
    const show = (tip: TipClass): void => TipsManager.showTips(target, tips, tip, x, y, OFFSET, OFFSET);
    if (typeof tipClass !== 'string') return show(tipClass);
    void import('./goodsTips').then((all) => target.element.matches(':hover') && show(all[tipClass]));
  }
}
