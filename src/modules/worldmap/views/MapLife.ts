import { AnimateManager } from '../../../models/AnimateManager';
import { UserInfoModel } from '../../../models/UserInfoModel';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject, type Point } from '../../../platform/display/DisplayObject';
import { getTimer } from '../../../platform/frames';
import { Smoke } from '../../../ui/effects/Smoke';
import type { Ground, MapGround } from './MapGround';

/** Cells so far from the centre are still seen when the map is thrown a little. */
const [FAR_X, FAR_Y] = [860, 500];
const MOST = 12;
const [LAKE, HILL, ICE_HILL] = [2, 3, 8];
/** The eight neighbours of a cell. */
const WAYS: readonly Point[] = [{ x: 1, y: 1 }, { x: 1, y: 0 }, { x: 0, y: 1 }, { x: -1, y: -1 }, { x: -1, y: 0 }, { x: 0, y: -1 }, { x: 1, y: -1 }, { x: -1, y: 1 }];
const LONGEST = 5;

/**
 * Boats on the rivers and smoke over the villages. They are made anew with the map, and the style sheet moves them: the
 * client sleeps meanwhile. What they do follows from the time, so that nothing jumps when they are made anew.
 */
export class MapLife extends DisplayObject {
  constructor(private readonly ground: MapGround) {
    super();
  }

  refresh(): void {
    this.removeChildren();
    if (!AnimateManager._canAnimate) return;
    const near = this.ground.near(FAR_X, FAR_Y);
    for (const cell of near.filter(({ kind, place }) => kind === LAKE && (place.x * 2 + place.y) % 3 === 0).slice(0, MOST)) this.launch(cell);
    for (const cell of near.filter(({ source }) => source === 'map_land10').slice(0, MOST)) this.kindle(cell);
  }

  /** A boat sails to and fro where the water is longest. */
  private launch(cell: Ground): void {
    const open = ({ x, y }: Point): boolean => {
      const kind = (dx: number, dy: number): number => this.ground.kindAt(x + dx, y + dy);
      // Peaks before it would stand behind the boat.
      return kind(0, 0) === LAKE && ![kind(1, 0), kind(0, -1), kind(1, -1)].some((front) => front === HILL || front === ICE_HILL);
    };
    const [way, steps] = WAYS.map((step): [Point, number] => {
      let n = 0;
      while (n < LONGEST && open({ x: cell.place.x + step.x * (n + 1), y: cell.place.y + step.y * (n + 1) })) n++;
      return [step, n];
    }).reduce((best, next) => (next[1] > best[1] ? next : best));
    if (!steps || !open(cell.place)) return;
    const [dx, dy] = [64 * (way.x + way.y) * steps, 32 * (way.x - way.y) * steps];
    const boat = this.live(new DisplayObject(), cell.x + 39, cell.y + 60, Math.hypot(dx, dy) / 5);
    boat.look = 'map-boat';
    const style = boat.element.style;
    style.setProperty('--dx', `${dx}px`);
    style.setProperty('--dy', `${dy}px`);
    style.setProperty('--to', dx < 0 ? '-1' : '1');
    boat.addChild(new Picture()).source = 'life_boat';
  }

  private kindle({ x, y }: Ground): void {
    this.live(new Smoke(), x + 36, y + 54, 6);
  }

  private live(part: DisplayObject, x: number, y: number, seconds: number): DisplayObject {
    this.addChild(part);
    part.x = x;
    part.y = y;
    const luck = Math.abs((x + 64 * (UserInfoModel.nXCenter + UserInfoModel.nYCenter)) * 7 + (y + 32 * (UserInfoModel.nXCenter - UserInfoModel.nYCenter)) * 13) % 97;
    part.element.style.setProperty('--time', `${seconds.toFixed(1)}s`);
    part.element.style.setProperty('--since', `${-((getTimer() / 1000 + luck) % seconds).toFixed(2)}s`);
    return part;
  }
}
