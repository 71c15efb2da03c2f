import { Backdrop } from '../../platform/controls/Backdrop';
import { Group } from '../../platform/controls/Group';
import { DisplayObject } from '../../platform/display/DisplayObject';
import type { Place } from './Place';
import { spots } from './spots';

/** A painted page of a scroll with up to twelve places. */
export class PlacesPage extends DisplayObject {
  protected static override readonly css: string = 'd places-page';
  readonly places: readonly Place[];

  constructor(entries: readonly { nID: number; nLevel: number }[], make: () => Place, painting: string) {
    super();
    const middle = this.addChild(new Group());
    Object.assign(middle, { width: 1000, height: 500, horizontalCenter: 0 });
    Object.assign(middle.addChild(new Backdrop()), { source: painting, height: 500 });
    this.places = entries.map(({ nID, nLevel }, i) => {
      const place = make();
      place.create();
      [place.x, place.y] = spots[i];
      Object.assign(place, { id: nID, lv: nLevel }).refresh();
      return middle.addChild(place);
    });
  }
}
