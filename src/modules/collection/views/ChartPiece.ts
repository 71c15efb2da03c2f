import { CityArrModel } from '../../../models/CityArrModel';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject, type Point } from '../../../platform/display/DisplayObject';
import { easing, Tween } from '../../../platform/tween';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { cellToOverview } from '../../worldmap/projection';
import { MicroMapCity } from '../../worldmap/views/MicroMapCity';
import type { MapPoint } from '../../worldmap/WorldmapEventType';

const [WIDTH, HEIGHT] = [1300, 600];
/** Where the diamond of the cells begins on the chart. */
const EDGE: Point = { x: 150, y: 50 };
const SECONDS = 0.6;
/** Names of places that are fewer cells apart lie over one another. */
const CROWDED = 60;

const onChart = (place: Point): Point => {
  const { x, y } = cellToOverview(place, C.DICTMAPRECT[place.x >= C.MAPINDEX_ROMA ? C.MAPINDEX_ROMA : C.MAPINDEX_CHINA]);
  return { x: x + EDGE.x, y: y + EDGE.y };
};
/** Moves a sheet so that a point of it lies in the middle, as far as it reaches. */
const centred = (at: number, room: number, size: number): number => Math.min(0, Math.max(room - size, room / 2 - at));

/** A piece of the chart of the realm, with some places and the main city. It opens at the one that is looked at, and glides to the next. */
export class ChartPiece extends DisplayObject {
  protected static override readonly css: string = 'd chart-piece';
  private readonly sheet = this.addChild(new DisplayObject());
  private marks: MicroMapCity[] = [];
  private isOpen = false;

  constructor() {
    super();
    this.sheet.addChild(new Picture()).source = 'world_chart';
  }

  set places(places: readonly MapPoint[]) {
    for (const mark of this.marks) mark.removeFromParent();
    const home = CityArrModel.getMainCity();
    const all = home ? [...places, { x: home.nXPos, y: home.nYPos, name: home.strName, type: 0 }] : places;
    this.marks = all.map((place) => this.sheet.addChild(new MicroMapCity(place, onChart(place))));
  }

  /** It bears its name, and so does the main city where there is room for both. */
  lookAt(place: Point | undefined): void {
    const isNear = (mark: Point): boolean => !!place && Math.hypot(mark.x - place.x, mark.y - place.y) < CROWDED;
    const middle = place ? onChart(place) : { x: WIDTH / 2, y: HEIGHT / 2 };
    const [x, y] = [centred(middle.x, this.width, WIDTH), centred(middle.y, this.height, HEIGHT)];
    for (const mark of this.marks) {
      const isChosen = mark.place.x === place?.x && mark.place.y === place.y;
      mark.lit = isChosen;
      const isShown = mark.writeWithin(-x, -y, this.width - x, this.height - y);
      mark.named = isChosen || (isShown && mark.place.type === 0 && !isNear(mark.place));
      if (isChosen) this.sheet.addChild(mark);
    }
    Tween.kill(this.sheet);
    if (this.isOpen) Tween.to(this.sheet, SECONDS, { x, y }, { ease: easing.cubic.out });
    else Object.assign(this.sheet, { x, y });
    this.isOpen = true;
  }
}
