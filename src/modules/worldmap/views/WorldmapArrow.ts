import { DisplayObject } from '../../../platform/display/DisplayObject';
import { resources } from '../../../platform/resources';

/** A line of marks along the way of a march. */
export class WorldmapArrow extends DisplayObject {
  protected static override readonly css: string = 'd map-way';

  /** 1 for an enemy's march. */
  set type(type: number) {
    this.element.style.backgroundImage = `url("${resources.urlOf(type === 1 ? 'map_ctrl_enemyArrow' : 'map_ctrl_myArrow')}")`;
  }
}
