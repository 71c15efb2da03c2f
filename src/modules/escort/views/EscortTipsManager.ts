import { onePerPage } from '../../../core/single';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import type { TouchPoint } from '../../../platform/display/events';
import { MouseUtils } from '../../../ui/utils/MouseUtils';

interface Shown {
  target: DisplayObject;
  tip: DisplayObject;
  container: DisplayObject;
  offsetX: number;
  offsetY: number;
}

const within = (place: number, size: number, room: number): number => Math.min(Math.max(place, 0), room - size);

/** Keeps one tip beside what it explains, where the pointer goes, and within its container. */
export class EscortTipsManager {
  static get instance(): EscortTipsManager {
    return onePerPage(this);
  }

  private shown?: Shown;

  addTips(target: DisplayObject | undefined, tip: DisplayObject | undefined, container: DisplayObject, offsetX = 9, offsetY = 9): void {
    this.removeTips();
    if (!target || !tip) return;
    this.shown = { target, tip, container, offsetX, offsetY };
    container.touchEnabled = container.touchChildren = false;
    container.addChild(tip);
    MouseUtils.registEvent(target, 'hover', ({ stageX, stageY }: TouchPoint) => this.place(target.globalToLocal(stageX, stageY)), this);
    MouseUtils.registEvent(target, 'out', this.removeTips, this);
    this.place({ x: 0, y: 0 });
  }

  removeTips(): void {
    if (!this.shown) return;
    const { target, tip } = this.shown;
    MouseUtils.removeAllEvent(target, this);
    tip.removeFromParent();
    this.shown = undefined;
  }

  dispose(): void {
    this.removeTips();
  }

  private place(pointer: { x: number; y: number }): void {
    const { target, tip, container, offsetX, offsetY } = this.shown!;
    tip.x = within(offsetX + pointer.x + target.x, tip.width, container.width);
    tip.y = within(offsetY + pointer.y + target.y, tip.height, container.height);
  }
}
