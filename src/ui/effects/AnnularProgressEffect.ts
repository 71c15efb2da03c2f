import type { DisplayObject } from '../../platform/display/DisplayObject';

/** Uncovers a picture like the hand of a clock: nothing of it at 0, all of it at the total. */
export class AnnularProgressEffect {
  private _progressValue = 0;
  private _totalProgressValue = 100;
  private _startFrom = 270;

  constructor(private readonly picture: DisplayObject, private _isAnti = false) {
    this.draw();
  }

  get progressValue(): number {
    return this._progressValue;
  }

  set progressValue(value: number) {
    this._progressValue = value;
    this.draw();
  }

  get totalProgressValue(): number {
    return this._totalProgressValue;
  }

  set totalProgressValue(value: number) {
    this._totalProgressValue = value;
    this.draw();
  }

  /** Whether it goes against the clock. */
  get isAnti(): boolean {
    return this._isAnti;
  }

  set isAnti(on: boolean) {
    this._isAnti = on;
    this.draw();
  }

  /** Where it begins, in degrees from the right, clockwise; 270 is the top. */
  set startFrom(degrees: number) {
    this._startFrom = degrees;
    this.draw();
  }

  private draw(): void {
    const part = this._totalProgressValue > 0 ? Math.min(1, Math.max(0, this._progressValue / this._totalProgressValue)) : 0;
    // The browser counts from the top.
    const from = this._startFrom + 90 - (this._isAnti ? part * 360 : 0);
    this.picture.element.style.maskImage = `conic-gradient(from ${from}deg, #000 ${part * 100}%, transparent 0)`;
  }
}
