import { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import { DisplayObject } from '../../../platform/display/DisplayObject';

/** The banner over the player's own city, with the first character of his name. The wind moves its cloth. */
export class LordBanner extends DisplayObject {
  protected static override readonly css: string = 'd map-banner';

  constructor(lord: string) {
    super();
    this.addChild(new Picture()).source = 'map_banner_pole';
    const cloth = this.addChild(new DisplayObject());
    cloth.look = 'swaying';
    cloth.addChild(new Picture()).source = 'map_banner';
    cloth.addChild(new Label()).text = [...lord][0] ?? '';
  }
}
