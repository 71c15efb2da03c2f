import { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject, type Point } from '../../../platform/display/DisplayObject';
import { onPhone } from '../../../platform/host';
import { FilterUtils } from '../../../ui/utils/FilterUtils';
import type { MapPoint } from '../WorldmapEventType';

/** The pictures and the looks of the names, by the kind of place. */
const LOOKS = [
  ['icon_myCity', 'defaultsy_88'], ['icon_myCity', 'defaulth5_63'], ['icon_friend', 'defaulth5_62'], ['icon_enemy', 'defaulth5_68'],
  ['icon_npcCity'], ['icon_npcCity'], ['icon_npcCity'], ['icon_xiang'], ['icon_yao'], ['icon_daying'], ['icon_wang'], ['icon_pet'], ['icon_didou'], ['icon_bigpet'],
];

/** How far a house reaches to both sides, and a place with its name down. */
const HOUSE = 10;
const DEPTH = 36;
/** Half the width of a letter, and the height of a line. */
const letter = (): [number, number] => (onPhone() ? [11, 22] : [9, 18]);
/** Where a name begins that stands in the middle. */
const NAME = -60;

/** A place on the overview of the whole map, and its name below. */
export class MicroMapCity extends DisplayObject {
  protected static override readonly css: string = 'd marker';
  private isCovered = false;
  private readonly txtCityName = this.addChild(new Label());

  constructor(readonly place: MapPoint, at: Point) {
    super();
    const [picture, style = 'defaulth5_61'] = LOOKS[place.type] ?? LOOKS[4];
    this.addChildAt(new Picture(), 0).source = picture;
    this.txtCityName.style = style;
    this.txtCityName.text = place.name;
    if (!place.type) this.look = 'capital';
    this.x = at.x;
    this.y = at.y;
  }

  set named(on: boolean) {
    this.txtCityName.visible = on;
  }

  set lit(on: boolean) {
    this.filter = on ? FilterUtils.bodyFilter : '';
    this.element.classList.toggle('lit', on);
  }

  /** On a piece of the map the name keeps off the edges. Answers whether the place is on the piece. */
  writeWithin(left: number, top: number, right: number, bottom: number): boolean {
    const half = letter()[0] * this.place.name.length;
    this.txtCityName.x = NAME + Math.max(left + half - this.x, Math.min(right - half - this.x, 0));
    return this.x > left && this.x < right && this.y > top && this.y + DEPTH < bottom;
  }

  /** The name is written where it covers no house and no name of those before it, else only while the place is lit. */
  writeAmong(cities: readonly MicroMapCity[], order: number): void {
    const [sign, line] = letter();
    this.isCovered = order > 0 && cities.some((other, i) => {
      const [across, down] = [Math.abs(this.x - other.x), other.y - this.y];
      const half = sign * this.place.name.length;
      const onHouse = down > 0 && down < 2 * line && across < half + HOUSE;
      return onHouse || (i < order && !other.isCovered && Math.abs(down) < line && across < half + sign * other.place.name.length);
    });
    this.element.classList.toggle('covered', this.isCovered);
  }
}
