import type { Label } from '../../platform/controls/Label';
import type { Picture } from '../../platform/controls/Picture';
import { Component } from '../../platform/display/Component';
import { largePicture, type Good } from './goods';

/** A thing on its stand, as large as its place, with its name below. The light behind it tells how good it is. */
export class Exhibit extends Component {
  declare ground: Picture;
  declare img: Picture;
  declare labName: Label;

  set good({ picture, name, quality = 0 }: Good) {
    this.ground.source = `exhibit_${quality}`;
    this.img.source = largePicture(picture);
    this.labName.text = name;
  }
}
