import { reportFailure } from './failure';
import { frameClock, getTimer } from './frames';

export type Ease = (t: number) => number;

/** An easing that starts gently, with its mirror images. */
const family = (curve: Ease) => {
  const start: Ease = (t) => (t <= 0 ? 0 : t >= 1 ? 1 : curve(t));
  const end: Ease = (t) => 1 - start(1 - t);
  return { in: start, out: end, inOut: ((t) => (t < 0.5 ? start(2 * t) / 2 : 0.5 + end(2 * t - 1) / 2)) as Ease };
};

export const easing = {
  linear: ((t) => t) as Ease,
  quad: family((t) => t * t),
  cubic: family((t) => t ** 3),
  back: family((t) => t * t * (2.7 * t - 1.7)),
  elastic: family((t) => -(2 ** (10 * t - 10)) * Math.sin(((t - 1.075) * 2 * Math.PI) / 0.3)),
};

type Numbers<T> = Partial<Record<keyof T, number>>;

export interface TweenOptions<T = any> {
  /** Where to start; without it, from the values that the target has when the tween begins. */
  from?: Numbers<T>;
  ease?: Ease;
  /** Seconds to wait before the first round. */
  delay?: number;
  /** Further rounds after the first; -1 for ever. */
  repeat?: number;
  /** Every second round runs backwards. */
  yoyo?: boolean;
  onUpdate?: () => void;
  onComplete?: () => void;
}

/** Moves numeric properties of any object to new values. The newest tween of a property has it to itself. */
export class Tween {
  private static live?: Tween[];

  static to<T extends object>(target: T, seconds: number, to: Numbers<T>, options?: TweenOptions<T>): Tween {
    return new Tween(target, seconds, to, options);
  }

  static fromTo<T extends object>(target: T, seconds: number, from: Numbers<T>, to: Numbers<T>, options?: TweenOptions<T>): Tween {
    return new Tween(target, seconds, to, { ...options, from });
  }

  /** Calls `fn` later. `Tween.kill` of the owner, or of `fn` where there is none, calls it off. */
  static call(seconds: number, fn: () => void, owner: object = fn): Tween {
    return new Tween(owner, 0, {}, { delay: seconds, onComplete: fn });
  }

  /** Ends every tween of the target and every delayed call that it owns, where they stand. */
  static kill(target: object): void {
    for (const tween of this.live ?? []) if (tween.target === target) tween.kill();
  }

  private static step(now: number): void {
    // A snapshot: what begins during a step moves from the next one on.
    for (const tween of this.live!) {
      if (tween.ended) continue;
      try {
        tween.step(now);
      } catch (error) {
        tween.kill();
        reportFailure('tween', tween.target, error);
      }
    }
  }

  private static nextDue(): number {
    return Math.min(...this.live!.map((tween) => (tween.start ? 0 : tween.startAt)));
  }

  private ended = false;
  private start?: Record<string, number>;
  private readonly to: Record<string, number>;
  private readonly startAt: number;
  private readonly rounds: number;

  constructor(private readonly target: any, private readonly seconds: number, to: object, private readonly options: TweenOptions = {}, now = getTimer()) {
    const { delay = 0, repeat = 0, from } = options;
    this.to = { ...to } as Record<string, number>;
    this.startAt = now + delay * 1000;
    this.rounds = repeat < 0 ? Infinity : repeat + 1;
    if (from && !delay) Object.assign(target, from);
    if (!Tween.live) {
      Tween.live = [];
      frameClock.add({ step: (time) => Tween.step(time), nextDue: () => Tween.nextDue() });
    }
    Tween.live = [...Tween.live, this];
    frameClock.wake();
  }

  /** Seconds from its making to its end. */
  get length(): number {
    return (this.options.delay ?? 0) + this.seconds * this.rounds;
  }

  kill(): void {
    this.ended = true;
    Tween.live = Tween.live!.filter((tween) => tween !== this);
  }

  private step(now: number): void {
    if (now < this.startAt) return;
    const start = (this.start ??= this.begin());
    const passed = this.seconds ? (now - this.startAt) / 1000 / this.seconds : Infinity;
    const done = passed >= this.rounds;
    const round = done ? this.rounds - 1 : Math.floor(passed);
    const t = done ? 1 : passed - round;
    const share = (this.options.ease ?? easing.quad.out)(this.options.yoyo && round % 2 ? 1 - t : t);
    for (const key in this.to) this.target[key] = share === 1 ? this.to[key] : start[key] + (this.to[key] - start[key]) * share;
    this.options.onUpdate?.();
    if (!done || this.ended) return;
    this.kill();
    this.options.onComplete?.();
  }

  private begin(): Record<string, number> {
    const start: Record<string, number> = {};
    for (const key in this.to) {
      start[key] = (this.options.from as Record<string, number>)?.[key] ?? this.target[key];
      for (const other of Tween.live!) if (other !== this && other.start && other.target === this.target) delete other.to[key];
    }
    return start;
  }
}

/** Tweens and calls one after the other. It runs by itself from the moment it is made. */
export class Timeline {
  private readonly made = getTimer();
  private readonly parts: Tween[] = [];
  private latest = 0;
  private end = 0;

  /** Begins when all before it has ended. */
  to<T extends object>(target: T, seconds: number, to: Numbers<T>, options?: TweenOptions<T>): this {
    this.latest = this.end;
    return this.with(target, seconds, to, options);
  }

  /** Begins together with the one before it. */
  with<T extends object>(target: T, seconds: number, to: Numbers<T>, options: TweenOptions<T> = {}): this {
    const part = new Tween(target, seconds, to, { ...options, delay: this.latest + (options.delay ?? 0) }, this.made);
    this.parts.push(part);
    this.end = Math.max(this.end, part.length);
    return this;
  }

  wait(seconds: number): this {
    this.latest = this.end += seconds;
    return this;
  }

  call(fn: () => void): this {
    return this.to(fn, 0, {}, { onComplete: fn });
  }

  kill(): void {
    for (const part of this.parts) part.kill();
  }
}

export const timeline = (): Timeline => new Timeline();
