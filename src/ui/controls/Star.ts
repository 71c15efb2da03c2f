import { Shape } from '../../platform/controls/Shape';
import { GraphicsUtils } from '../utils/GraphicsUtils';

/** A small star about its place. */
export class Star extends Shape {
  static readonly NORMAL_COLOR = 0xffff00;
  static readonly DISABLE_COLOR = 0x323232;

  private _radius = 4;
  private _color = 0xffffff;

  set radius(value: number) {
    this._radius = value;
    this.drawStar();
  }

  set color(value: number) {
    this._color = value;
    this.drawStar();
  }

  private drawStar(): void {
    const color = this._color + 0xff000000;
    GraphicsUtils.drawStar(this.clear(), 0, 0, 5, this._radius / 2, this._radius, color, color);
  }
}
