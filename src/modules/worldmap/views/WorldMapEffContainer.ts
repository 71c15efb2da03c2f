import { AnimateManager } from '../../../models/AnimateManager';
import type { CollectEventData } from '../../../models/CollectEventData';
import type { EventData } from '../../../models/EventData';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { DisplayObject, type Point } from '../../../platform/display/DisplayObject';
import { getTimer } from '../../../platform/frames';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { MapArmyManager } from '../MapArmyManager';
import { cellPoint, cityPoint, seen } from '../marchView';
import { MarchFigure } from './MarchFigure';

/** Directions of the pictures by eighths of a circle, clockwise from the left: 1 down, 2 up, 3 sideways, 4 up and 5 down aslant. */
const DIRECTIONS = [3, 4, 2, 4, 3, 5, 1, 5];
const TO_THE_LEFT = [0, 1, 7];

/** Walks the marching armies and the convoys along their ways. */
export class WorldMapEffContainer extends DisplayObject {
  /** When each march ends its leg, to the moment: whole seconds would set it back a little at every drawing. */
  private readonly ends = new WeakMap<object, number>();

  updatePassengers(): void {
    this.removeChildren();
    if (!AnimateManager._canAnimate) return;
    for (const march of UserInfoModel.arrTimerEvents) this.addMarch(march);
    for (const convoy of UserInfoModel.arrCollectEvents) this.add(convoy, cellPoint(convoy.srcXPos, convoy.srcYPos), cellPoint(convoy.tarXPos, convoy.tarYPos));
  }

  private addMarch(march: EventData): void {
    const [source, target] = [cityPoint(march.nSrcCityId), cityPoint(march.nTarCityId)];
    const length = Math.hypot(target.x - source.x, target.y - source.y);
    // The computer's armies come from nowhere: they are seen on the last piece of their way, each always on the same.
    const shown = march.nType === C.CAMPAIGN_TYPE_NPC && march.nStatus === 0 ? Math.min(length, 300 + ((march.nDBId * 61) % 201)) : length;
    this.add(march, shown < length ? between(target, source, shown / length) : source, target);
  }

  private add(march: EventData | CollectEventData, source: Point, target: Point): void {
    const [from, to] = march.nStatus === 0 ? [source, target] : [target, source];
    const rest = this.restOf(march);
    const cut = march.nRestTime > 2 && seen.checkCross(from, to);
    if (!cut) return;
    const [enter, leave] = cut;
    const done = (1 - rest / march.nBackTime) * 100;
    if (done >= leave.per) return;
    const start = done > enter.per ? between(from, to, done / 100) : enter.pt;
    const delay = (Math.max(enter.per - done, 0) * march.nBackTime) / 100;

    const seconds = ((leave.per - Math.max(done, enter.per)) * march.nBackTime) / 100;
    const figure = new MarchFigure(march, ...lookOf(march, from, to), start, leave.pt, seconds, delay);
    // Those further down stand in front.
    this.addChildAt(figure, this.children.filter((other) => other.y < figure.y).length);
  }

  private restOf(march: EventData | CollectEventData): number {
    const counted = getTimer() + march.nRestTime * 1000;
    const known = this.ends.get(march) ?? 0;
    const end = Math.abs(known - counted) < 1500 ? known : counted;
    this.ends.set(march, end);
    return (end - getTimer()) / 1000;
  }
}

const between = (from: Point, to: Point, share: number): Point => ({ x: from.x + (to.x - from.x) * share, y: from.y + (to.y - from.y) * share });

/** The picture of a march in its direction, and whether that is mirrored. */
function lookOf({ nType, nSoldierType }: EventData | CollectEventData, from: Point, to: Point): [frames: string | string[], mirrored: boolean] {
  const armies = MapArmyManager.instance;
  if (nType !== C.CAMPAIGN_TYPE_LORDS_COLLECT && armies.isPet(nSoldierType)) {
    const looksLeft = nSoldierType < 30 || [43, 48, 60].includes(nSoldierType);
    return [[armies.getPet(nSoldierType)], looksLeft === from.x < to.x];
  }
  const eighth = Math.round(Math.atan2(to.y - from.y, to.x - from.x) / (Math.PI / 4) + 4) % 8;
  return [armies.getImgArr(nType, nSoldierType, DIRECTIONS[eighth]), TO_THE_LEFT.includes(eighth)];
}
