import { TimerManager } from '../../core/TimerManager';
import { ExMath } from '../../core/utils/ExMath';
import type { DisplayObject } from '../../platform/display/DisplayObject';

/** An object that trembles about its place. */
class Shake {
  private readonly startX: number;
  private readonly startY: number;
  private _hasShakeNum = 0;

  constructor(private readonly target: DisplayObject, rate: number, private readonly amplitude: number, private readonly count: number, private readonly completed?: () => void) {
    this.startX = target.x;
    this.startY = target.y;
    TimerManager.instance.doLoop(1000 / rate, this.onTicker, this);
  }

  dispose(): void {
    TimerManager.instance.clearTimer(this.onTicker, this);
    this.target.x = this.startX;
    this.target.y = this.startY;
  }

  private onTicker(): void {
    const off = (): number => ExMath.randSign() * this.amplitude * Math.random();
    this.target.x = this.startX + off();
    this.target.y = this.startY + off();
    if (++this._hasShakeNum === this.count * 4) this.completed?.();
  }
}

export class Shaker {
  private static readonly shakes = new Map<DisplayObject, Shake>();

  /** Shakes `count` times, or until it is stopped; the target then stands where it stood. */
  static start(target: DisplayObject, rate = 30, amplitude = 5, count = 0, completed?: (target: DisplayObject) => void): void {
    this.stop(target);
    const end = (): void => {
      this.stop(target);
      completed?.(target);
    };
    this.shakes.set(target, new Shake(target, rate, amplitude, count, end));
  }

  static stop(target: DisplayObject): void {
    this.shakes.get(target)?.dispose();
    this.shakes.delete(target);
  }
}
