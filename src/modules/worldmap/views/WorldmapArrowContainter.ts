import { AnimateManager } from '../../../models/AnimateManager';
import type { EventData } from '../../../models/EventData';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { DisplayObject } from '../../../platform/display/DisplayObject';
import { Tween } from '../../../platform/tween';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { cityPoint, seen } from '../marchView';
import { WorldmapArrow } from './WorldmapArrow';

const MAX_LINES = 101;
/** From one mark to the next. */
const STEP = 20;

/** Draws the ways of all marches. */
export class WorldmapArrowContainter extends DisplayObject {
  updatePassengers(): void {
    this.clearAll();
    if (!AnimateManager._canAnimate) return;
    for (const march of UserInfoModel.arrTimerEvents) {
      if (march.nRestTime > 2 && march.nType !== C.CAMPAIGN_TYPE_LORDS_COLLECT && this.numChildren < MAX_LINES) this.drawArrow(march);
    }
  }

  clearAll(): void {
    for (const line of this.children) Tween.kill(line);
    this.removeChildren();
  }

  private drawArrow(march: EventData): void {
    const [source, target] = [cityPoint(march.nSrcCityId), cityPoint(march.nTarCityId)];
    const [from, to] = march.nStatus === 0 ? [source, target] : [target, source];
    const cut = seen.checkCross(from, to);
    if (!cut) return;
    const [{ pt: start }, { pt: end }] = cut;
    const line = new WorldmapArrow();
    line.type = march.nType === C.CAMPAIGN_TYPE_NPC || (march.nType === C.CAMPAIGN_TYPE_ROB && march.nSide !== 0) ? 1 : 0;
    line.x = start.x;
    line.y = start.y;
    line.width = Math.hypot(end.x - start.x, end.y - start.y);
    line.rotation = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
    // The marks stay where they are, wherever the view cuts their line.
    line.element.style.backgroundPositionX = `${-(Math.hypot(start.x - from.x, start.y - from.y) % STEP)}px`;
    this.addChild(line);
    Tween.call(march.nRestTime, () => line.removeFromParent(), line);
  }
}
