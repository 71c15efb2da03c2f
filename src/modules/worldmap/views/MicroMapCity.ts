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

/** A place on the overview of the whole map, and its name below. */
export class MicroMapCity extends DisplayObject {
  protected static override readonly css: string = 'd marker';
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

  /** The name is written where it covers neither the house nor the name of one before it, else only while the place is lit. */
  writeBeside(others: readonly MicroMapCity[]): void {
    const [half, high] = onPhone() ? [11, 22] : [8, 18];
    const width = (city: MicroMapCity): number => half * city.place.name.length;
    const isCovered = others.some((other) => {
      const [across, down] = [Math.abs(this.x - other.x), this.y - other.y];
      const onName = !other.element.classList.contains('covered') && across < width(this) + width(other) && Math.abs(down) < high;
      return onName || (across < width(this) + 12 && down < 0 && down > -2 * high);
    });
    this.element.classList.toggle('covered', isCovered);
  }
}
