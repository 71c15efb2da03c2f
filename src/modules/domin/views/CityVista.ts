import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { getPicByLevel, nameOf, pictureOf } from '../cities';

/** Shows a city of the world as it was raised. */
export function depict(town: Picture, level: number, kind: number): void {
  town.source = pictureOf(level, kind);
  town.look = ['seat', 'seat soul', 'seat sky-high'][kind] ?? 'seat';
}

/** A city on its hill at sunrise, and who speaks for it. */
export class CityVista extends Component {
  declare town: Picture;
  declare imgGen: Picture;
  declare cityName: Label;

  show(level: number, kind: number): void {
    depict(this.town, level, kind);
    this.imgGen.source = `pic_mid_${getPicByLevel(level)}_jpg`;
    this.cityName.text = nameOf(level);
  }
}
