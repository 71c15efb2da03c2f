import { DisplayObject } from '../display/DisplayObject';
import { cssColor } from './ink';

/** A filled rectangle. */
export class Rect extends DisplayObject {
  private _fillColor = 0;
  private _fillAlpha = 1;

  get fillColor(): number {
    return this._fillColor;
  }

  set fillColor(value: number) {
    this._fillColor = value;
    this.paint();
  }

  get fillAlpha(): number {
    return this._fillAlpha;
  }

  set fillAlpha(value: number) {
    this._fillAlpha = value;
    this.paint();
  }

  private paint(): void {
    this.element.style.backgroundColor = cssColor(this._fillColor, this._fillAlpha);
  }
}
