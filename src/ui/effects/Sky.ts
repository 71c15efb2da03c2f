import { AnimateManager } from '../../models/AnimateManager';
import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';

/** What passes between the land and him who looks down on it: the shadows of clouds, a flight of cranes. */
export class Sky extends DisplayObject {
  protected static override readonly css: string = 'd sky';

  constructor() {
    super();
    if (!AnimateManager._canAnimate) return;
    for (const look of ['cloud', 'cloud late']) this.picture(this, 'life_shade').look = look;
    const flight = this.addChild(new DisplayObject());
    flight.look = 'flight';
    for (let i = 0; i < 5; i++) this.picture(flight, 'life_crane');
  }

  private picture(parent: DisplayObject, source: string): Picture {
    const picture = parent.addChild(new Picture());
    picture.source = source;
    return picture;
  }
}
