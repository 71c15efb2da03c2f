import { reportFailure } from '../platform/failure';
import { frameClock, getTimer, type FrameClient } from '../platform/frames';
import { onePerPage } from './single';

type Ticker = (...args: any[]) => void;

/** One timer: a callback with its owner and the grid of moments on which it is called. */
class TimerObject {
  currCount = 0;
  exeTime: number;
  ended = false;

  constructor(
    readonly userFrame: boolean,
    readonly delay: number,
    readonly ticker: Ticker,
    readonly thisObj: unknown,
    readonly args: unknown[],
    readonly maxCount: number,
    readonly priority: number,
    readonly startTime: number,
  ) {
    this.exeTime = startTime + delay;
  }
}

const FRAMES_PER_MS = 60 / 1000;
/** So far from its moment, in milliseconds, a frame is still on time: the next one counts from it, or screens that are nearly as fast would stutter. */
const ON_TIME = 1;

/**
 * Every timer of the client. A callback and its owner name one timer: registering them again replaces it. Due moments
 * stay on the grid of the first; a timer in milliseconds that comes late makes up the calls it missed.
 */
export class TimerManager implements FrameClient {
  static get instance(): TimerManager {
    return onePerPage(this);
  }

  private _handlers: TimerObject[] = [];
  private _currFrame = 0;
  private _currTimer = getTimer();
  private frameTime = this._currTimer;

  constructor() {
    frameClock.add(this);
  }

  /** The millisecond clock as it stood at the latest step. */
  get currTimer(): number {
    return this._currTimer;
  }

  /** The number of live timers. */
  get count(): number {
    return this._handlers.length;
  }

  /** Keeps the timers going on a hidden page, which gets no frames. */
  set useBrowserHeartbeat(on: boolean) {
    frameClock.heartbeat = on;
  }

  doOnce(delay: number, callBack: Ticker, thisObj: unknown, args?: unknown[], replace = true): void {
    this.register(false, delay, callBack, thisObj, args, 1, replace, 0);
  }

  doLoop(delay: number, callBack: Ticker, thisObj: unknown, args?: unknown[], maxCount = 0, replace = true, priority = 0): void {
    this.register(false, delay, callBack, thisObj, args, maxCount, replace, priority);
  }

  doFrameOnce(delay: number, callBack: Ticker, thisObj: unknown, args?: unknown[], replace = true): void {
    this.register(true, delay, callBack, thisObj, args, 1, replace, 0);
  }

  doFrameLoop(delay: number, callBack: Ticker, thisObj: unknown, args?: unknown[], maxCount = 0, replace = true, priority = 0): void {
    this.register(true, delay, callBack, thisObj, args, maxCount, replace, priority);
  }

  clearTimer(callBack: Ticker, thisObj: unknown): void {
    this.end((t) => t.ticker === callBack && t.thisObj === thisObj);
  }

  clearAllTimer(thisObj: unknown): void {
    this.end((t) => t.thisObj === thisObj);
  }

  hasTimer(thisObj: unknown, callBack: Ticker): boolean {
    return this._handlers.some((t) => t.ticker === callBack && t.thisObj === thisObj);
  }

  nextDue(): number {
    let due = Infinity;
    for (const t of this._handlers) {
      const at = t.userFrame ? this.frameTime + (t.exeTime - this._currFrame - 0.3) / FRAMES_PER_MS : t.exeTime;
      if (at < due) due = at;
    }
    return due;
  }

  step(now: number): void {
    this._currTimer = now;
    const frames = this.framesUntil(now);
    if (frames > 0) {
      this._currFrame += frames;
      const due = this.frameTime + frames / FRAMES_PER_MS;
      this.frameTime = Math.abs(now - due) < ON_TIME ? now : due;
    }
    // A snapshot: timers made now are called from the next step on.
    for (const timer of [...this._handlers]) this.check(timer);
  }

  /** Frames are counted by the time, a little early rather than late, since they never come to the microsecond. */
  private framesUntil(now: number): number {
    return Math.floor((now - this.frameTime) * FRAMES_PER_MS + 0.3);
  }

  private register(userFrame: boolean, delay: number, ticker: Ticker, thisObj: unknown, args: unknown[] = [], maxCount: number, replace: boolean, priority: number): void {
    if (!replace) throw new Error('定时器要允许覆盖，不然注册多个相同的定时器没意义');
    this.clearTimer(ticker, thisObj);
    if (delay < 1) ticker.apply(thisObj, args);
    // The pump may have slept: its latest step says nothing about the present.
    const now = getTimer();
    const startTime = userFrame ? this._currFrame + this.framesUntil(now) : now;
    const timer = new TimerObject(userFrame, delay, ticker, thisObj, args, maxCount, priority, startTime);
    // Those without a priority first, then from the highest priority to the lowest.
    const at = priority > 0 ? this._handlers.findIndex((t) => t.priority > 0 && t.priority < priority) : this._handlers.findIndex((t) => t.priority > 0);
    this._handlers.splice(at < 0 ? this._handlers.length : at, 0, timer);
    frameClock.wake();
  }

  private check(timer: TimerObject): void {
    const clock = timer.userFrame ? this._currFrame : this._currTimer;
    if (timer.ended || clock < timer.exeTime) return;
    const passed = Math.floor((clock - timer.startTime) / timer.delay);
    timer.exeTime = timer.startTime + (passed + 1) * timer.delay;
    // Frames that a slow device left out are gone; milliseconds are made up for.
    let calls = timer.userFrame ? 1 : passed - timer.currCount;
    while (calls-- > 0 && !timer.ended) {
      timer.currCount++;
      try {
        timer.ticker.apply(timer.thisObj, timer.args);
      } catch (error) {
        reportFailure('timer', timer.thisObj, error);
      }
      if (timer.currCount === timer.maxCount) this.end((t) => t === timer);
    }
  }

  private end(matches: (timer: TimerObject) => boolean): void {
    for (let i = this._handlers.length; i--; ) {
      if (matches(this._handlers[i])) this._handlers.splice(i, 1)[0].ended = true;
    }
  }
}
