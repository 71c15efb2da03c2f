import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { getPicByLevel, nameOf, pictureOf } from '../cities';

/** A city on its hill at sunrise, and who speaks for it. */
export class CityVista extends Component {
  declare town: Picture;
  declare imgGen: Picture;
  declare cityName: Label;

  show(level: number, kind: number): void {
    this.town.source = pictureOf(level, kind);
    this.town.look = ['seat', 'seat soul', 'seat sky-high'][kind] ?? 'seat';
    this.imgGen.source = `pic_mid_${getPicByLevel(level)}_jpg`;
    this.cityName.text = nameOf(level);
  }
}
