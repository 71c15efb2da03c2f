import type { DisplayObject, Point } from '../../platform/display/DisplayObject';
import { Tween } from '../../platform/tween';

/** Moves an object along a curve that a third point bends. */
export class BezierEffect {
  private _target!: DisplayObject;
  private _fromPoint!: Point;
  private _controlPoint!: Point;
  private _toPoint!: Point;

  bezierTo(target: DisplayObject, from: Point, control: Point, to: Point, milliseconds: number, onComplete?: () => void): void {
    this._target = target;
    this._fromPoint = from;
    this._controlPoint = control;
    this._toPoint = to;
    Tween.to(this as BezierEffect, milliseconds / 1000, { factor: 1 }, { onComplete });
  }

  /** How much of the way is done, from 0 to 1. */
  get factor(): number {
    return 0;
  }

  set factor(f: number) {
    const on = (axis: 'x' | 'y'): number => (1 - f) ** 2 * this._fromPoint[axis] + 2 * f * (1 - f) * this._controlPoint[axis] + f * f * this._toPoint[axis];
    this._target.x = on('x');
    this._target.y = on('y');
  }
}
