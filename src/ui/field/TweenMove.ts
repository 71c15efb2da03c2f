import { TimerManager } from '../../core/TimerManager';
import type { Point } from '../../platform/display/DisplayObject';
import { getTimer } from '../../platform/frames';

interface Options extends Partial<Point> {
  /** What the speed gains with every frame, and by how much that itself changes. */
  force?: number;
  spring?: number;
  onComplete?: (...params: any[]) => void;
  onCompleteParams?: readonly unknown[];
}

interface Move extends Point {
  /** Where it comes from on each axis, seen from its goal. */
  intX: number;
  intY: number;
  speedX: number;
  speedY: number;
  ax: number;
  ay: number;
  spring: number;
  arrived(): void;
}

interface DelayedCall {
  due: number;
  call(): void;
}

const caller = (fn?: (...params: any[]) => void, params: readonly unknown[] | null = []) => (): void => fn?.(...(params ?? []));

/** Moves things in a straight line, so far with every frame, until they are there. */
export class TweenMove {
  private static readonly moves = new Map<Point, Move>();
  private static calls: DelayedCall[] = [];

  /** The newest move of a target takes the place of the one before. */
  static arrive(target: Point, speed: number, { x = target.x, y = target.y, force = 0, spring = 1, onComplete, onCompleteParams }: Options): void {
    const arrived = caller(onComplete, onCompleteParams);
    const [dx, dy] = [x - target.x, y - target.y];
    if (!dx && !dy) return arrived();
    const angle = Math.atan2(dy, dx);
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    this.moves.set(target, { x, y, intX: -Math.sign(dx), intY: -Math.sign(dy), speedX: cos * speed, speedY: sin * speed, ax: cos * force, ay: sin * force, spring, arrived });
    if (this.moves.size === 1) TimerManager.instance.doFrameLoop(1, this.step, this);
  }

  /** Stops it where it is, or at its goal; nobody is told. */
  static killTweensOf(target: Point, complete = false): void {
    const move = this.moves.get(target);
    if (!move) return;
    this.moves.delete(target);
    if (complete) Object.assign(target, { x: move.x, y: move.y });
  }

  static killAllTweens(complete = false): void {
    for (const target of [...this.moves.keys()]) this.killTweensOf(target, complete);
  }

  static delayedCall(delay: number, fn: (...params: any[]) => void, params: readonly unknown[] | null = null): void {
    this.calls.push({ due: getTimer() + delay, call: caller(fn, params) });
    if (this.calls.length === 1) TimerManager.instance.doFrameLoop(1, this.checkCalls, this);
  }

  /** The oldest first; with `complete` each is made before it goes. */
  static killAllDelayedCalls(complete = false): void {
    const calls = this.calls;
    this.calls = [];
    if (complete) for (const { call } of calls) call();
  }

  static killAll(complete = false): void {
    this.killAllTweens(complete);
    this.killAllDelayedCalls(complete);
  }

  private static step(): void {
    for (const [target, move] of [...this.moves].reverse()) {
      // One that has arrived may have ended the others.
      if (this.moves.get(target) !== move) continue;
      const [x, y] = [target.x + move.speedX, target.y + move.speedY];
      target.x = move.intX * (x - move.x) > 0 ? x : move.x;
      target.y = move.intY * (y - move.y) > 0 ? y : move.y;
      if (target.x === move.x && target.y === move.y) {
        this.moves.delete(target);
        move.arrived();
      }
      move.ax *= move.spring;
      move.ay *= move.spring;
      move.speedX += move.ax;
      move.speedY += move.ay;
    }
    if (!this.moves.size) TimerManager.instance.clearTimer(this.step, this);
  }

  private static checkCalls(): void {
    const now = getTimer();
    const due = this.calls.filter((call) => call.due <= now);
    this.calls = this.calls.filter((call) => call.due > now);
    for (const { call } of due.reverse()) call();
    if (!this.calls.length) TimerManager.instance.clearTimer(this.checkCalls, this);
  }
}
