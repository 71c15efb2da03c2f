import { listen } from '../../../core/listen';
import { TimerManager } from '../../../core/TimerManager';
import { AnimateManager } from '../../../models/AnimateManager';
import { BuildingArrModel } from '../../../models/BuildingArrModel';
import type { Group } from '../../../platform/controls/Group';
import type { Picture } from '../../../platform/controls/Picture';
import type { DispatchedEvent } from '../../../platform/EventDispatcher';
import type { TouchPoint } from '../../../platform/display/events';
import type { PathEnd } from '../../../ui/effects/MoveManager';
import { UserInfoEventType } from '../../userinfo/UserInfoEventType';
import { InsideDataCache } from '../InsideDataCache';
import { InsideEventType } from '../InsideEventType';
import { BlinkMoveManager } from './BlinkMoveManager';
import { BuildingLand } from './BuildingLand';
import { CityView } from './CityView';
import type { OrgResident } from './OrgResident';

/** Where the pointer holds a building that looks for a place. */
const GHOST_X = 190;
const GHOST_Y = 130;

/** The current city within its walls: the lands, and the people on the streets between them. */
export class InsideView extends CityView {
  /** The upper and the lower roads. */
  declare npcGroup1: Group;
  declare npcGroup2: Group;
  declare _moveImg: Picture;
  protected override readonly firstLand = 0;
  protected override readonly freeLands = [5, 1, 6, 7, 2, 5, 6, 3, 7, 5, 4, 6, 7].map((plot) => `inside_plot${plot}`);

  constructor() {
    super();
    listen(this, InsideEventType.MSG_START_MOVE_BUILDING, this.startMoveBuilding);
    listen(this, InsideEventType.MSG_END_MOVE_BUILDING, this.endMoveBuilding);
    listen(this, UserInfoEventType.MSG_USERSETTING, this.animate);
    BlinkMoveManager.instance.walkIn(this);
    this.on('added', this.enterCity, this).on('removed', this.leaveCity, this);
  }

  private enterCity(): void {
    this.animate();
    const { isBuildingMove, nMoveDBId } = InsideDataCache.instance;
    const moved = isBuildingMove && BuildingArrModel.getInstance().getBuildingById(nMoveDBId);
    if (moved) this.startMoveBuilding(moved.nBuildingType);
  }

  private animate(): void {
    if (AnimateManager._canAnimate) return TimerManager.instance.doLoop(BlinkMoveManager.TRIGGER_TIME, this.triggerTime, this);
    TimerManager.instance.clearTimer(this.triggerTime, this);
    this.npcGroup1.removeChildren();
    this.npcGroup2.removeChildren();
  }

  private leaveCity(): void {
    TimerManager.instance.clearTimer(this.triggerTime, this);
    this.endMoveBuilding();
  }

  /** One more resident may come out, the likelier the emptier the streets are. */
  triggerTime(): void {
    const walks = BlinkMoveManager.instance;
    const resident = Math.random() > walks.getPer() ? walks.generateResd() : undefined;
    if (!resident) return;
    this.roadsOf(resident).addChild(resident);
    const [{ x, y }] = resident.arrRout;
    resident.x = x;
    resident.y = y;
    resident.changeDirection();
    walks.newMove(resident.arrRout, resident.moveSpeed, [resident]);
  }

  private roadsOf({ roadId }: OrgResident): Group {
    return roadId === 1 ? this.npcGroup1 : this.npcGroup2;
  }

  /** At a corner of his way a resident turns; from the crossing he may go on among the other roads. */
  dirChange({ data: resident }: DispatchedEvent<OrgResident>): void {
    const roads = resident!.changeDirection();
    if (!roads || roads === resident!.roadId) return;
    resident!.roadId = roads;
    if (resident!.parent) this.roadsOf(resident!).addChild(resident!);
  }

  AnimateEnd({ data }: DispatchedEvent<PathEnd>): void {
    const { arrResidents } = BlinkMoveManager.instance;
    const index = arrResidents.indexOf(data!.eff as OrgResident);
    if (index >= 0) arrResidents.splice(index, 1);
  }

  /** The building follows the pointer until it has its new place. */
  startMoveBuilding(buildingType: number): void {
    this._moveImg.source = `building_${buildingType}_1`;
    this._moveImg.visible = true;
    this.veinLandGroup.element.classList.add('choosing');
    this.stage!.on('hover', this.followPointer, this);
  }

  endMoveBuilding(): void {
    this._moveImg.visible = false;
    this.veinLandGroup.element.classList.remove('choosing');
    this.stage?.off('hover', this.followPointer, this);
  }

  private followPointer({ stageX, stageY }: TouchPoint): void {
    const { x, y } = this.base.globalToLocal(stageX, stageY);
    Object.assign(this._moveImg, BuildingLand.overData ? { x: BuildingLand.overData.x, y: BuildingLand.overData.y } : { x: x - GHOST_X, y: y - GHOST_Y });
  }
}
