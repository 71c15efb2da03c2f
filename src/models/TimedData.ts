import { EventDispatcher } from '../platform/EventDispatcher';
import { getTimer } from '../platform/frames';

/** A record whose time runs out. It tells of every second that passes. */
export class TimedData extends EventDispatcher {
  readonly RESTTIME_CHANGED = 'RestTimeChanged';

  nRestTime = 0;

  /** Gives the seconds left. */
  ReduceTime(): number {
    this.nRestTime = this.rest;
    this.emit(this.RESTTIME_CHANGED);
    return this.nRestTime;
  }

  protected get rest(): number {
    return this.nRestTime > 0 ? this.nRestTime - 1 : this.nRestTime;
  }
}

/** One that knows the moment of its end, and so is right after a pause too. */
export class WorkData extends TimedData {
  /** On the clock of `getTimer`. */
  nEndTime = 0;

  /** From now on it takes so many seconds. */
  runFor(seconds: number): void {
    this.nEndTime = getTimer() + 1000 * seconds;
    this.nRestTime = Math.floor(seconds);
  }

  protected override get rest(): number {
    return Math.floor((this.nEndTime - getTimer()) / 1000);
  }
}
