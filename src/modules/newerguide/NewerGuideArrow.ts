import { Picture } from '../../platform/controls/Picture';
import { DisplayObject } from '../../platform/display/DisplayObject';

/** Points downwards; its place is that of the tip. */
export class NewerGuideArrow extends DisplayObject {
  constructor(bobs: boolean) {
    super();
    const picture = this.addChild(new Picture());
    picture.source = 'worldMap_blueArrow';
    picture.look = bobs ? 'bouncing' : 'pointing';
  }
}
